/** Says whether a request to the support team went out, and what follows. */
export const requestOutcome = (isError: boolean): [title: string, text: string] =>
  isError
    ? ['Something went wrong and your request wasn’t sent.', 'Please try again in a few seconds.']
    : [
        'Your support request has been submitted!',
        'Our team will get back to you via email as soon as possible.',
      ];
