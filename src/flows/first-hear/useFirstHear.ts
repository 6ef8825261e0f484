import { useState } from 'react';
import { asksForAccount, OTHER_ANSWER } from './firstHear';

/** The answer to how somebody first heard of Fennock: the recorded one until they give another. */
export const useFirstHear = (recorded?: string | null) => {
  const [chosen, choose] = useState<string | null>(null);
  const [otherHearValue, setOtherHearValue] = useState('');
  const [otherValueMissed, setOtherValueMissed] = useState(false);
  const [firstHearSocialMedia, setFirstHearSocialMedia] = useState<string>();
  const firstHear = chosen ?? recorded;

  return {
    /** For `FirstHearInput`. */
    input: {
      firstHear,
      setFirstHear: (answer: string | null) => {
        choose(answer);
        setOtherValueMissed(false);
      },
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
    /** What the server is told. Texts typed for an answer that was then given up stay out of it. */
    answer: {
      firstHear: firstHear === OTHER_ANSWER ? otherHearValue : firstHear,
      firstHearSocialMedia: asksForAccount(firstHear) ? firstHearSocialMedia : undefined,
    },
  };
};
