/*
 * Draws one amenity as an icon beside its name.
 */
import { createElement } from 'react';
import { AmenityIcons, amenityIcon } from '@/icons/AmenityIcons';
import { Row } from '@/ui/layout/Row';
import { RegularP } from '@/ui/text/variants';

interface AmenityListItemProps {
  item: { component?: string | null; name?: string | null };
}

/**
 * The icon's component is only known at run time, hence createElement. Where amenityIcon finds
 * none, AnimalPrint takes its place.
 */
export const AmenityListItem = ({ item: { component, name } }: AmenityListItemProps) => (
  <Row self="stretch" style={{ gap: 16 }}>
    {createElement(amenityIcon(component ?? '') ?? AmenityIcons.AnimalPrint)}
    <RegularP flex={1}>{name}</RegularP>
  </Row>
);
