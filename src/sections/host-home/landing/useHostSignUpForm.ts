import { useState } from 'react';
import { DEFAULT_PHONE_NUMBER } from '@/data/rules/people/phoneNumbers';
import { signUpFault } from '@/sections/auth/sign-up/signUpFault';
import { useSignUpForm } from '@/sections/auth/sign-up/useEmailSignUp';
import { firstHearAnswer, OTHER_ANSWER } from '@/sections/booking/firstHearAnswer';

/** What a new host types, and what is still missing. */
export const useHostSignUpForm = () => {
  const { form, change } = useSignUpForm();
  const [phone, setPhone] = useState(DEFAULT_PHONE_NUMBER);
  const [firstHear, chooseFirstHear] = useState<string | null>(null);
  const [firstHearErr, setFirstHearErr] = useState(false);
  const [otherHearValue, setOtherHearValue] = useState('');
  const [otherValueMissed, setOtherValueMissed] = useState(false);
  const [firstHearSocialMedia, setFirstHearSocialMedia] = useState<string>();

  const setFirstHear = (answer: string | null) => {
    chooseFirstHear(answer);
    if (!answer) return;
    setFirstHearErr(false);
    setOtherValueMissed(false);
  };

  const onChangeOtherValue = (text: string) => {
    setOtherHearValue(text);
    setOtherValueMissed(!text.trim());
  };

  /** The first thing that keeps the form from being sent, and marks the answer that is missing. */
  const errorForm = () => {
    const fault = signUpFault(form);
    if (fault) return fault;
    const isOtherMissing = firstHear === OTHER_ANSWER && !otherHearValue.trim();
    setFirstHearErr(!firstHear);
    setOtherValueMissed(isOtherMissing);
    return !firstHear || isOtherMissing ? 'All fields are required' : '';
  };

  return {
    fields: {
      form,
      change,
      phone,
      setPhone,
      firstHearInput: {
        firstHear,
        setFirstHear,
        firstHearErr,
        otherHearValue,
        onChangeOtherValue,
        otherValueMissed,
        firstHearSocialMedia,
        setFirstHearSocialMedia,
      },
    },
    errorForm,
    answer: firstHearAnswer({ firstHear, otherHearValue, firstHearSocialMedia }),
  };
};
