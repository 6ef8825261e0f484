import type { ComponentProps } from 'react';
import { SecondaryButton } from './SecondaryButton';

type WideButtonProps = Pick<ComponentProps<typeof SecondaryButton>, 'title' | 'onPress'>;

/** An outlined button as wide as the page. */
export const WideButton = (props: WideButtonProps) => (
  <SecondaryButton {...props} size="large" style={{ alignSelf: 'stretch' }} />
);
