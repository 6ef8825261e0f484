/*
 * Pins a sample of enumeration members to the exact text of their values, so that a change in how
 * names are formed, such as around a digit in Ft_6Plus, fails here.
 */
import { CreatedFrom, CreatedFromReview } from './createdFrom';
import * as enumerations from './enumerations';

const { ClassificationEnum, Enclosure, FenceHeight, MembershipRoamcard } = enumerations;

test.each<[string, member: string]>([
  ['APP_WHY_RENT_LEARN_MORE', CreatedFrom.AppWhyRentLearnMore],
  ['FIRSTREVIEW_EMAIL_APP', CreatedFromReview.FirstreviewEmailApp],
  ['FULLY_FENCED', Enclosure.FullyFenced],
  ['FT_6_PLUS', FenceHeight.Ft_6Plus],
  ['bronze_annual_15', MembershipRoamcard.BronzeAnnual_15],
  // The server also has "TAG".
  ['tag', ClassificationEnum.Tag],
])('%s is found under its member name', (value, member) => {
  expect(member).toBe(value);
});
