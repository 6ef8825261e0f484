import { Palette } from '@/palette';
import { MembershipRoamcard } from '@/data/schema/enumerations';
import { basePrice } from '../money';

/** One tier of the membership with one way of paying. Without an `annualPrice` it is paid by the month. */
export interface RoamcardPlan {
  type: MembershipRoamcard;
  title: string;
  /** Dollars a month, also when a year is paid at once. */
  price: number;
  /** The booking discount as members read it. */
  discount: string | null;
  /** The tier's own part of that discount, as a fraction. */
  roamcardDiscount: number | null;
  color: string;
  /** Visit credits a month. */
  nonMonetaryCredits: number;
  visits: string;
  selectText?: string;
  credits?: number;
  annualPrice?: number;
  nonMonetaryCreditsAnnual?: number;
  /** The discount label of the monthly plan, for texts about the spots that offer membership discounts. */
  nonDiscountPercent?: string | null;
  best?: boolean;
}

const basicMonthlyRoamcard: RoamcardPlan = {
  type: MembershipRoamcard.Basic,
  title: 'Basic',
  price: 10,
  discount: null,
  roamcardDiscount: null,
  color: Palette.secondaryBlue500,
  nonMonetaryCredits: 11,
  visits: '~1 visit/mo',
};

export const essentialMonthlyRoamcard: RoamcardPlan = {
  type: MembershipRoamcard.Essential,
  title: 'Essential',
  price: 15,
  discount: null,
  roamcardDiscount: null,
  color: '#73B6D6',
  nonMonetaryCredits: 16,
  credits: 16,
  visits: '~1 visit/mo',
};

const bronze: RoamcardPlan = {
  type: MembershipRoamcard.Bronze,
  title: 'Bronze',
  price: 20,
  discount: '15%',
  roamcardDiscount: 0.05,
  color: '#CD7F32',
  nonMonetaryCredits: 21,
  visits: '1-2 visits/mo',
  selectText: 'Stress-free time, just you two.',
};

const silver: RoamcardPlan = {
  type: MembershipRoamcard.Silver,
  title: 'Silver',
  price: 60,
  discount: '20%',
  roamcardDiscount: 0.1,
  color: '#C0C0C0',
  nonMonetaryCredits: 64,
  visits: '4-5 visits/mo',
  selectText: 'Wide-open, off-leash adventures.',
};

const gold: RoamcardPlan = {
  type: MembershipRoamcard.Gold,
  title: 'Gold',
  price: 120,
  discount: '25%',
  roamcardDiscount: 0.15,
  color: Palette.alertWarning500,
  nonMonetaryCredits: 129,
  visits: '8-9 visits/mo',
};

/** The same tier paid by the year; its pitch is its own. */
const annual = (
  monthly: RoamcardPlan,
  terms: Pick<RoamcardPlan, 'price' | 'credits'> & Partial<RoamcardPlan>,
): RoamcardPlan => ({
  ...monthly,
  selectText: undefined,
  annualPrice: 12 * terms.price,
  nonMonetaryCreditsAnnual: 12 * monthly.nonMonetaryCredits,
  nonDiscountPercent: monthly.discount,
  ...terms,
});

const basicAnnualRoamcard = annual(basicMonthlyRoamcard, { price: 8, credits: 120 });
export const essentialAnnualRoamcard = annual(essentialMonthlyRoamcard, { price: 12, credits: 192 });
const annualBronze = annual(bronze, {
  price: 16,
  credits: 240,
  discount: '32%',
  roamcardDiscount: 0.22,
  selectText: 'Freedom to roam all year long.',
  best: true,
});
const annualSilver = annual(silver, { price: 48, credits: 720, discount: '36%', roamcardDiscount: 0.26 });
const annualGold = annual(gold, { price: 96, credits: 1440, discount: '40%', roamcardDiscount: 0.3 });

export const roamcardTypes = [bronze, silver, gold];
export const roamcardAnnualTypes = [annualBronze, annualSilver, annualGold];
export const basicRoamcardTypes = [basicMonthlyRoamcard, ...roamcardTypes];
export const basicRoamcardAnnualTypes = [basicAnnualRoamcard, ...roamcardAnnualTypes];
export const essentialTestTypes = [essentialAnnualRoamcard, essentialMonthlyRoamcard];
export const allMonthlyRoamcardes = [basicMonthlyRoamcard, essentialMonthlyRoamcard, ...roamcardTypes];
export const allAnnualRoamcardes = [basicAnnualRoamcard, essentialAnnualRoamcard, ...roamcardAnnualTypes];

/** The same plan with more credits and a lower discount label. */
const creditOnly = (plan: RoamcardPlan, nonMonetaryCredits: number, discount: string): RoamcardPlan => ({
  ...plan,
  nonMonetaryCredits,
  discount,
  ...(plan.annualPrice && { nonMonetaryCreditsAnnual: 12 * nonMonetaryCredits }),
});

const creditOnlyBronze = creditOnly(bronze, 24, '8%');
const creditOnlySilver = creditOnly(silver, 74, '11%');
const creditOnlyAnnualBronze = creditOnly(annualBronze, 24, '27%');

export const roamcardTypesCreditOnly = [creditOnlyBronze, creditOnlySilver, creditOnly(gold, 151, '13%')];
export const roamcardAnnualTypesCreditOnly = [
  creditOnlyAnnualBronze,
  creditOnly(annualSilver, 74, '29%'),
  creditOnly(annualGold, 151, '30%'),
];
export const allCreditOnlyMonthlyRoamcardes = [
  basicMonthlyRoamcard,
  essentialMonthlyRoamcard,
  ...roamcardTypesCreditOnly,
];
export const allCreditOnlyAnnualRoamcardes = [
  basicAnnualRoamcard,
  essentialAnnualRoamcard,
  ...roamcardAnnualTypesCreditOnly,
];
export const basicRoamcardTypesCreditOnlyMobile = [basicMonthlyRoamcard, ...roamcardTypesCreditOnly];
export const basicRoamcardAnnualTypesCreditOnlyMobile = [
  basicAnnualRoamcard,
  ...roamcardAnnualTypesCreditOnly,
];
export const roamcardTypesCreditOnlyMobile = [creditOnlyAnnualBronze, creditOnlyBronze, creditOnlySilver];

export enum RoamcardTiers {
  Bronze,
  Silver,
  Gold,
}

interface MembershipHistory {
  activeRoamcard?: boolean | null;
  hasRoamcardTrial?: boolean | null;
  hasCanceledRoamcard?: boolean | null;
  hasCanceledRoamcardTrial?: boolean | null;
}

/** Whether the person has, or ever had, a membership or its free trial. Everybody else is offered the trial. */
export const hadMembership = (user: MembershipHistory | undefined) =>
  Boolean(
    user?.activeRoamcard ||
    user?.hasRoamcardTrial ||
    user?.hasCanceledRoamcard ||
    user?.hasCanceledRoamcardTrial,
  );

/** What a membership takes off the base price of a visit; nothing for the plans that only give credits. */
export const calcRoamcardDiscount = (
  price: number | null | undefined,
  dogs: number,
  hours: number,
  plan: MembershipRoamcard | null | undefined,
  isMember: boolean | null | undefined,
  extras = 0,
  variant = '',
): number => {
  const withoutDiscount = plan === MembershipRoamcard.Basic || plan === MembershipRoamcard.Essential;
  if (price == null || !plan || withoutDiscount || variant.includes('disc')) return 0;
  const own = isMember && roamcardTypes.find(({ type }) => type === plan)?.roamcardDiscount;
  return basePrice(price, dogs, hours, extras) * (0.1 + (own || 0));
};
