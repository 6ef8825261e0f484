/*
 * Draws one amenity as a row of icon, name and checkbox. The parent owns `checked` and has to
 * change it in onPress.
 */
import { createElement } from 'react';
import { amenityIcon } from '@/icons/AmenityIcons';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { CheckBox } from '@/ui/fields/CheckBox';
import { Row } from '@/ui/layout/Row';
import { RegularP } from '@/ui/text/variants';

interface AmenityItemProps {
  name: string;
  component?: string | null;
  checked: boolean;
  onPress: () => void;
}

/**
 * The icon's component is looked up at run time, hence createElement. Where amenityIcon has none
 * to offer, the checkmark stands in.
 */
export const AmenityItem = ({ name, component, checked, onPress }: AmenityItemProps) => (
  <Row self="stretch" style={{ gap: 12, minHeight: 56 }}>
    {createElement(amenityIcon(component ?? '') ?? Icons.CheckmarkOutlineIcon, {
      size: 24,
      color: Palette.deepGray,
    })}
    <RegularP flex={1}>{name}</RegularP>
    <CheckBox aria-label={name} checked={checked} onChecked={onPress} />
  </Row>
);
