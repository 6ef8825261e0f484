/** Says whether a request to the support team went out, and what follows. Without an answer nobody knows. */
export const requestOutcome = (isError: boolean, isUnanswered = false): [title: string, text: string] => {
  if (isUnanswered) {
    return [
      'We couldn’t see whether your request was sent.',
      'Our team may have it already. You can try again in a few seconds.',
    ];
  }
  return isError
    ? ['Something went wrong and your request wasn’t sent.', 'Please try again in a few seconds.']
    : [
        'Your support request has been submitted!',
        'Our team will get back to you via email as soon as possible.',
      ];
};
