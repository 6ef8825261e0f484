import { useState } from 'react';
import { firstHearAnswer } from '../firstHearAnswer';

/** The answer to how the guest first heard of Fennock: the recorded one until the guest gives another. */
export const useFirstHear = (recorded: string | null | undefined) => {
  const [chosen, setFirstHear] = useState<string | null>(null);
  const [otherHearValue, setOtherHearValue] = useState('');
  const [otherValueMissed, setOtherValueMissed] = useState(false);
  const [firstHearSocialMedia, setFirstHearSocialMedia] = useState<string>();
  const firstHear = chosen ?? recorded;

  return {
    /** For `FirstHearInput`. */
    input: {
      firstHear,
      setFirstHear,
      otherHearValue,
      onChangeOtherValue: (text: string) => {
        setOtherHearValue(text);
        if (text.trim()) setOtherValueMissed(false);
      },
      otherValueMissed,
      firstHearSocialMedia,
      setFirstHearSocialMedia,
    },
    setOtherValueMissed,
    answer: firstHearAnswer({ firstHear, otherHearValue, firstHearSocialMedia }),
  };
};
