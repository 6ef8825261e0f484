/*
 * Holds the guests' safety rules and draws them through the common rule list, so a sheet or
 * another place can show the same rules with its own styles.
 */
import { ColoredIcon } from '@/ui/marks/ColoredIcon';
import { type Rule, RuleList, type RulesProps } from './RuleList';

/**
 * Shown in this order. The texts serve as keys in `RuleList`, so no two may be equal.
 */
const RULES: Rule[] = [
  {
    icon: <ColoredIcon name="DogLeash" />,
    text: 'Dogs must be leashed when entering and exiting the spot.',
  },
  {
    icon: <ColoredIcon name="ShieldCheck" />,
    text: 'Make sure the area is safe before bringing your dog in.',
  },
  {
    icon: <ColoredIcon name="ClockCircle" />,
    text: 'Never enter a spot before your booking start time and never leave late.',
  },
  {
    icon: <ColoredIcon name="DogPoopClean" />,
    text: 'Pick up after your dogs. Leave the spot as it was when you arrived.',
  },
  {
    icon: <ColoredIcon name="TaskListPin" />,
    text: 'Always review and abide by spot specific rules.',
  },
  {
    icon: <ColoredIcon name="ToiletSign" />,
    text: 'Unless otherwise stated, restrooms are not available on site.',
  },
];

/**
 * `rules` comes after the spread, so props cannot replace it.
 */
export const GuestRulesShared = (props: RulesProps) => <RuleList {...props} rules={RULES} />;
