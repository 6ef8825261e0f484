/*
 * Gathers the state of the host's form: the account fields, the phone number and the answer on how
 * the host first heard of the service. errorForm judges them on submit and switches on the error
 * marks, which then follow the typing.
 */
import { useState } from 'react';
import { DEFAULT_PHONE_NUMBER } from '@/data/rules/people/phoneNumbers';
import { OTHER_ANSWER } from '@/flows/first-hear/firstHear';
import { useFirstHear } from '@/flows/first-hear/useFirstHear';
import { signUpFault } from '@/sections/auth/sign-up/signUpFault';
import { useSignUpForm } from '@/sections/auth/sign-up/useEmailSignUp';

/** What a new host types, and what is still missing. */
export const useHostSignUpForm = () => {
  const { form, change } = useSignUpForm();
  const [phone, setPhone] = useState(DEFAULT_PHONE_NUMBER);
  // Stays false until a submit gets past the account fields, so nobody sees an error mark before
  // trying to send. It is not reset afterwards; the mark goes away once an answer is chosen.
  const [showMissing, setShowMissing] = useState(false);
  const { input, answer, setOtherValueMissed } = useFirstHear();

  /** The first thing that keeps the form from being sent, and marks the answer that is missing. */
  const errorForm = () => {
    // Account faults come first and end the check, so the question below is not marked until they
    // are solved.
    const fault = signUpFault(form);
    if (fault) return fault;
    // The free text counts only if the "other" answer is chosen. Three spaces trim to nothing and
    // are missing; " a friend " passes.
    const isOtherMissing = input.firstHear === OTHER_ANSWER && !input.otherHearValue.trim();
    setShowMissing(true);
    setOtherValueMissed(isOtherMissing);
    return !input.firstHear || isOtherMissing ? 'All fields are required' : '';
  };

  return {
    fields: {
      form,
      change,
      phone,
      setPhone,
      firstHearInput: {
        ...input,
        firstHearErr: showMissing && !input.firstHear,
        // Wraps the original handler to update the mark with each keystroke: it clears at the
        // first visible character and returns when the text is emptied.
        onChangeOtherValue: (text: string) => {
          input.onChangeOtherValue(text);
          setOtherValueMissed(!text.trim());
        },
      },
    },
    errorForm,
    answer,
  };
};
