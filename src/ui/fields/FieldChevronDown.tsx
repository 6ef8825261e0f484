/*
 * Passes its props on to a read-only field and puts a small down chevron at its right end.
 */
import type { ComponentProps } from 'react';
import { Icons } from '@/icons/Icons';
import { type ColorName, colorOf } from '../styles/colors';
import { TouchableReadOnlyField } from './TouchableReadOnlyField';

/**
 * `rightIcon` can't be passed in, because the chevron takes that place.
 */
interface FieldChevronDownProps extends Omit<ComponentProps<typeof TouchableReadOnlyField>, 'rightIcon'> {
  chevronColor?: ColorName;
}

/** A field that opens a list to choose from. */
export const FieldChevronDown = ({ chevronColor = 'deepGray', ...field }: FieldChevronDownProps) => (
  <TouchableReadOnlyField
    {...field}
    rightIcon={() => <Icons.ChevronDownIcon size={16} color={colorOf(chevronColor)} />}
  />
);
