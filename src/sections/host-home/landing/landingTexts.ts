/*
 * Holds the wording of the host landing page as plain lists, apart from the components that draw
 * them. Lists typed as Point suit IconPoints, STEPS feeds HostingSteps and QUESTIONS feeds
 * HostFAQ. Those components use the title or the question as React key, so these must be unique
 * within their list. The order of the entries is the order on the screen.
 */
import { Icons } from '@/icons/Icons';
import type { Point } from './IconPoints';

/**
 * Each reason has a text, so IconPoints gives it the large icon and two lines of type.
 */
export const REASONS: readonly Point[] = [
  {
    icon: Icons.PayoutIcon,
    title: 'Easy passive income',
    text: 'Your land earns while you get on with your day.',
  },
  {
    icon: Icons.SpotIcon,
    title: 'Help dogs',
    text: 'Shy, reactive and old dogs finally run free somewhere safe.',
  },
  {
    icon: Icons.CalendarClockIcon,
    title: 'Get one booking at a time',
    text: 'Each guest has the spot to themselves, at hours that you choose.',
  },
  {
    icon: Icons.HandShakeIcon,
    title: 'Share your land',
    text: 'Meet the dogs of your neighborhood and the people who love them.',
  },
];

/**
 * No icon is given, since HostingSteps puts a number there. The sequence therefore carries
 * meaning: the third entry is shown as step 3. That pay comes monthly is also said in QUESTIONS,
 * so change both together.
 */
export const STEPS = [
  { title: 'Create your spot', text: 'Tell guests about your land, add photos and set your price.' },
  {
    title: 'Receive visits',
    text: 'Guests book the hours that your calendar offers and come by themselves.',
  },
  { title: 'Get paid monthly', text: 'We collect the payments and send your earnings to your bank.' },
];

/**
 * Insurance, vaccinations and cleaning up come back in the answers of QUESTIONS, and the insurance
 * in SafetyStrip as well. If one of these rules changes, all of those places need the new wording.
 */
export const PROMISES: readonly Point[] = [
  {
    icon: Icons.CheckShieldIcon,
    title: 'Liability and damage protection',
    text: 'Every visit is covered by our host protection insurance.',
  },
  {
    icon: Icons.DogsAidIcon,
    title: 'Vaccinations required',
    text: 'Guests confirm that their dogs are up to date before they book.',
  },
  {
    icon: Icons.HandShakeIcon,
    title: 'Guests clean up after their dogs',
    text: 'It is a rule of every visit, and guests agree to it.',
  },
  {
    icon: Icons.ChatBubbleOutlineIcon,
    title: 'Customer support',
    text: 'Our team answers your questions every day of the week.',
  },
];

/**
 * Titles without a text, which IconPoints draws in its compact form: small icon, centred, one
 * weight of type. Adding a text to just one entry would make that row look unlike its neighbours.
 */
export const LAST_STEPS: readonly Point[] = [
  { icon: Icons.InfoCircleIcon, title: 'Fill up some basic information' },
  { icon: Icons.PhotoIcon, title: 'Add 10 or more photos' },
  { icon: Icons.CalendarCheckIcon, title: 'Set availability calendar' },
  { icon: Icons.PayoutIcon, title: 'Start making money' },
];

/**
 * HostFAQ remembers the open row by the question's wording, so two entries must not ask the same
 * thing in the same words. The answers are plain strings shown in a single text element, with no
 * links or formatting. Figures such as the monthly earnings are written out here and not computed,
 * so they change only by hand.
 */
export const QUESTIONS = [
  {
    question: 'How much can I earn with Fennock?',
    answer:
      'Hosts earn up to $3,000 a month. What you earn depends on your price, your land and your calendar. We help you with tips on all three.',
  },
  {
    question: 'How do I get paid?',
    answer: 'Your earnings arrive in your bank account once a month by direct deposit.',
  },
  {
    question: 'Would my land be good for Fennock?',
    answer:
      'Most likely! Guests look for yards, fields, woods and barns of every size. Larger and fully fenced spots earn more.',
  },
  {
    question: 'Why would people pay for Fennock when there are public parks available?',
    answer:
      'Many dogs can’t run off leash in a public park, because of other dogs, people or traffic. A private spot gives them space without surprises.',
  },
  {
    question: 'Are there local laws about Fennock?',
    answer:
      'Some places have rules on the use of land or ask for a business license. Please check with your city or county before you begin.',
  },
  {
    question: 'Is Fennock safe?',
    answer:
      'Every visit is covered by insurance and damage protection. Guests confirm vaccinations and agree to clean up after their dogs.',
  },
  {
    question: 'How is Fennock different from public dog parks?',
    answer:
      'There is one booking at a time, and you control the calendar. Guests register, confirm vaccinations and pay for their visit, and each visit is insured.',
  },
];
