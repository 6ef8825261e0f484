import { Text, type TextProps } from './Text';

type VariantProps = Omit<TextProps, 'size' | 'family'>;

/** `Text` of one face and one size; screens draw nearly all their text with these. */
const variant = (...[family, size]: [NonNullable<TextProps['family']>, NonNullable<TextProps['size']>]) => {
  // Not a component in a component: there are more texts on a screen than anything else.
  const Variant = (props: VariantProps) => Text({ ...props, family, size });
  Variant.displayName = `${family}${size.toUpperCase()}`;
  return Variant;
};

export const MediumM1 = variant('Medium', 'm1');
export const SemiBoldM1 = variant('SemiBold', 'm1');

export const RegularM2 = variant('Regular', 'm2');
export const MediumM2 = variant('Medium', 'm2');
export const SemiBoldM2 = variant('SemiBold', 'm2');
export const BoldM2 = variant('Bold', 'm2');

export const RegularP = variant('Regular', 'p');
export const MediumP = variant('Medium', 'p');
export const SemiBoldP = variant('SemiBold', 'p');
export const BoldP = variant('Bold', 'p');
export const BoldItalicP = variant('BoldItalic', 'p');

export const RegularS1 = variant('Regular', 's1');
export const MediumS1 = variant('Medium', 's1');
export const SemiBoldS1 = variant('SemiBold', 's1');
export const BoldS1 = variant('Bold', 's1');

export const RegularS2 = variant('Regular', 's2');
export const MediumS2 = variant('Medium', 's2');
export const SemiBoldS2 = variant('SemiBold', 's2');
