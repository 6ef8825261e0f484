import type { Route } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { IconButton } from '@/ui/buttons/IconButton';
import { callHeaderParam, type HeaderParams } from './headerParams';

interface HeaderButtonProps {
  route: Route<string>;
  /** The parameter that the screen sets; until then a press does nothing. */
  calls: keyof HeaderParams;
  label: string;
}

/** A button of a header that does what the screen below it says. */
export const HeaderButton = ({ route, calls, label, children }: PropsWithChildren<HeaderButtonProps>) => (
  <IconButton aria-label={label} onPress={() => callHeaderParam(route, calls)}>
    {children}
  </IconButton>
);
