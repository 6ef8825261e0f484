import { StackActions, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { finished } from './finished';
import { useIsThere } from './useIsThere';

interface Leavable {
  isFocused: () => boolean;
  goBack: () => void;
  getState: () => { index: number; key: string } | undefined;
  dispatch: (action: ReturnType<typeof StackActions.pop> & { target: string }) => void;
}

/**
 * For a form that was saved: goes back, or takes the form away from beneath what a link or a push message has opened
 * meanwhile. Whoever found it there again, also by a browser's "forward", would save a second time.
 */
export const useLeave = (navigation: Leavable) => {
  const isThere = useIsThere();
  const { key } = useRoute();
  return useCallback(() => {
    finished.add(key);
    if (!isThere()) return;
    if (navigation.isFocused()) return navigation.goBack();
    const stack = navigation.getState();
    if (stack?.index) navigation.dispatch({ ...StackActions.pop(), target: stack.key });
  }, [isThere, key, navigation]);
};
