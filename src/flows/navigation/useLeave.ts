import { StackActions } from '@react-navigation/native';
import { useCallback } from 'react';
import { useIsThere } from './useIsThere';

interface Leavable {
  isFocused: () => boolean;
  goBack: () => void;
  getState: () => { index: number; key: string } | undefined;
  dispatch: (action: ReturnType<typeof StackActions.pop> & { target: string }) => void;
}

/**
 * For a form that was saved: goes back, or takes the form away from beneath what a link or a push message has opened
 * meanwhile. Whoever found it there again would save a second time.
 */
export const useLeave = (navigation: Leavable) => {
  const isThere = useIsThere();
  return useCallback(() => {
    if (!isThere()) return;
    if (navigation.isFocused()) return navigation.goBack();
    const stack = navigation.getState();
    if (stack?.index) navigation.dispatch({ ...StackActions.pop(), target: stack.key });
  }, [isThere, navigation]);
};
