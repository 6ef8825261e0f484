/*
 * Draws the options as a wheel; Metro picks the `.ios` file on iOS.
 */
import { OptionWheel } from '@/platform/option-wheel';
import type { OptionListProps } from './OptionList';

export const OptionList = ({ items, index = 0, onChange }: OptionListProps) => (
  <OptionWheel items={items} index={index} onTurn={onChange} />
);
