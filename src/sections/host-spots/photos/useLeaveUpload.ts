import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { catchBack } from '@/platform/back';

/** Keeps the screen, and asks, when it is to be left during an upload: by its header, a swipe or the back button. */
export const useLeaveUpload = (uploading: boolean) => {
  const [asking, setAsking] = useState(false);
  usePreventRemove(uploading, () => setAsking(true));
  useEffect(() => {
    if (!uploading) return undefined;
    // A browser leaves a page without asking the navigation.
    const release = catchBack(() => setAsking(true));
    return () => {
      release();
      setAsking(false);
    };
  }, [uploading]);
  return { asking, stay: () => setAsking(false) };
};
