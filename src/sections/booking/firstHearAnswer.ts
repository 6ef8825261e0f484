/** Stands for "Other", whose answer is the guest's own text. */
export const OTHER_ANSWER = '__custom';

/** The answers that name a network, where the guest may tell whose account it was. */
export const asksForAccount = (firstHear?: string | null) =>
  firstHear === 'Tiktok' || firstHear === 'Instagram';

interface FirstHearForm {
  firstHear?: string | null;
  otherHearValue: string;
  firstHearSocialMedia?: string | null;
}

/** What the server is told. Texts typed for an answer that was then given up stay out of it. */
export const firstHearAnswer = ({ firstHear, otherHearValue, firstHearSocialMedia }: FirstHearForm) => ({
  firstHear: firstHear === OTHER_ANSWER ? otherHearValue : firstHear,
  firstHearSocialMedia: asksForAccount(firstHear) ? firstHearSocialMedia : undefined,
});
