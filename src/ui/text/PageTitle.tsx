/*
 * Draws a heading whose size, face and role are defaults, as the props are spread last.
 */
import { Text, type TextProps } from './Text';

export const PageTitle = (props: TextProps) => <Text role="heading" size="m1" family="SemiBold" {...props} />;
