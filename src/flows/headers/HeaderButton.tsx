import type { Route } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { TouchableOpacity } from 'react-native';
import { callHeaderParam, type HeaderParams } from './headerParams';

interface HeaderButtonProps {
  route: Route<string>;
  /** The parameter that the screen sets; until then a press does nothing. */
  calls: keyof HeaderParams;
  label: string;
}

/** A button of a header that does what the screen below it says. */
export const HeaderButton = ({ route, calls, label, children }: PropsWithChildren<HeaderButtonProps>) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={label}
    hitSlop={10}
    onPress={() => callHeaderParam(route, calls)}
  >
    {children}
  </TouchableOpacity>
);
