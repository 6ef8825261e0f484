import { useState } from 'react';
import { Button } from '@/ui/buttons/Button';
import { FailurePage } from '@/ui/feedback/FailurePage';

/** In the place of the whole app, when a signed-in person can't be recognised for want of an answer. */
export const Unreachable = ({ onRetry }: { onRetry: () => Promise<unknown> }) => {
  const [trying, setTrying] = useState(false);
  const tryAgain = async () => {
    setTrying(true);
    try {
      await onRetry();
    } catch {
      setTrying(false);
    }
  };
  return (
    <FailurePage text="We could not reach Fennock. Please check your connection.">
      <Button title="Try again" loading={trying} onPress={() => void tryAgain()} />
    </FailurePage>
  );
};
