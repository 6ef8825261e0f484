/*
 * A green check with a short line about a copied message, in a status region that screen readers
 * can announce.
 */
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumS2 } from '@/ui/text/variants';

export const CopiedNote = () => (
  <Row role="status" margin={{ top: 4 }}>
    <Icons.CheckIcon size={16} color={Palette.alertSuccess500} />
    <MediumS2 color="alertSuccess500" margin={{ left: 4 }}>
      Message copied!
    </MediumS2>
  </Row>
);
