/*
 * Each time the screen gains focus, clears the device's notifications and sets the user's
 * `pushesCount` to 0.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { attempt } from '@/data/analytics/attempt';
import { currentGuest } from '@/data/operations/people/currentGuest';
import { useUpdateUser } from '@/data/operations/people/currentUser';
import { localNotifications } from '@/platform/notifications';

/** Whoever looks at the screen has seen what was pushed. */
export const useSeenNotifications = () => {
  const { updateUser } = useUpdateUser();
  useFocusEffect(
    useCallback(() => {
      void attempt(() => localNotifications.clear());
      const id = currentGuest()?.id;
      // Without a current guest there is no id to update, and only the device is cleared. Neither
      // attempt waits for the other.
      if (id) void attempt(() => updateUser({ variables: { id, pushesCount: 0 } }));
    }, [updateUser]),
  );
};
