import { useState } from 'react';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { showErrorDevEnv } from '@/data/rules/showErrorDevEnv';

/** Sends a link once more. A failure leaves the button as it was. */
export const useResendLink = (send: () => Promise<void>) => {
  const [sentSuccessfully, setSentSuccessfully] = useState(false);
  const { busy, run } = useOneAtATime((error) => showErrorDevEnv(error as Error));
  const resend = async () => setSentSuccessfully(await run(send));
  return { resend: () => void resend(), sending: { loading: busy, sentSuccessfully } };
};
