/*
 * Holds the hosts' safety rules, each with a drawing of its own, and leaves layout to the common
 * rule list.
 */
import { Clean, Locker, NoDog, PeopleHome, ShieldWarning } from './hostRuleDrawings';
import { type Rule, RuleList, type RulesProps } from './RuleList';

/**
 * The order here is the order on screen, and each text must be unique as it is also the key.
 */
const RULES: Rule[] = [
  {
    icon: <ShieldWarning />,
    text: 'Never meet guest dogs unless you confirm with the guest in advance.',
  },
  {
    icon: <NoDog />,
    text: 'If you have dogs, make sure they are kept securely away from the spot.',
  },
  {
    icon: <PeopleHome />,
    text: 'Make sure everyone on the property is aware of the visit, so they don’t let dogs out or enter the spot during the visit.',
  },
  {
    icon: <Clean />,
    text: 'Try to keep your spot reasonably clean and free of hazards.',
  },
  {
    icon: <Locker />,
    text: 'Make sure any gates are unlocked and guests can easily access your spot.',
  },
];

/**
 * Callers can set the styles but not the rules.
 */
export const HostRulesShared = (props: RulesProps) => <RuleList {...props} rules={RULES} />;
