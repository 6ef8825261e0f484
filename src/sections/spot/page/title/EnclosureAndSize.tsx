/*
 * Draws up to two chips, one for the fence and one for the acres, and under them a warning for
 * owners of dogs that escape. The fence's label and icon come from two tables that share the
 * server's value as key. `warnsEscapeArtists` decides about the warning once, and the answer
 * serves both the small triangle in the fence chip and the popover. A press on the popover's link
 * goes to the caller through `onFencingPress`.
 */
import { StyleSheet, View } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { ENCLOSURE_TYPE } from '@/data/rules/spots/spotOptions';
import { Icons } from '@/icons/Icons';
import type { Icon } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { TooltipArrowBordered } from '@/ui/popup/TooltipArrowBordered';
import { cardShadowStyle, textUnderline } from '@/ui/styles/shadows';
import { MediumP, RegularP, RegularS1, SemiBoldP } from '@/ui/text/variants';
import { warnsEscapeArtists } from '../fencing';

/** By the server's value, as `ENCLOSURE_TYPE`. */
const ENCLOSURE_ICON: Record<string, Icon> = {
  FULLY_FENCED: Icons.FenceOutlineIcon,
  PARTIALLY_FENCED: Icons.PartiallyFenceIcon,
  UNFENCED: Icons.UnfencedFenceIcon,
};

interface EnclosureAndSizeProps {
  spot: Spot;
  onFencingPress: () => void;
}

/** How the spot is enclosed and how large it is, with a warning when dogs may get out. */
export const EnclosureAndSize = ({ spot, onFencingPress }: EnclosureAndSizeProps) => {
  const { enclosureType, size } = spot;
  const fence = ENCLOSURE_TYPE[enclosureType ?? ''];
  // With neither a known label nor a size nothing is drawn, the warning included. A size of 0
  // counts as none.
  if (!fence && !size) return null;
  // A type that has a label but no icon of its own still gets the plain fence.
  const Enclosure = ENCLOSURE_ICON[enclosureType ?? ''] ?? Icons.FenceOutlineIcon;
  const warns = warnsEscapeArtists(spot);

  return (
    <View>
      <Row self="stretch" wrap style={styles.chips}>
        {fence && (
          <Row style={styles.chip}>
            <Enclosure size={16} />
            <RegularS1>{fence}</RegularS1>
            {warns && <Icons.WarningTriangleIcon size={16} />}
          </Row>
        )}
        {!!size && (
          <Row style={styles.chip}>
            <Icons.SizeIcon size={16} />
            <RegularS1>{size} acres</RegularS1>
          </Row>
        )}
      </Row>
      {warns && (
        <View style={styles.popover}>
          <View style={styles.arrow}>
            <TooltipArrowBordered place="top" />
          </View>
          <RegularP>
            <SemiBoldP>Bringing an escape artist? </SemiBoldP>
            Please read the spot{' '}
            <MediumP color="primaryGreen500" onPress={onFencingPress} style={textUnderline}>
              fencing info
            </MediumP>{' '}
            carefully to make sure it’s safe enough to contain your dog.
          </RegularP>
        </View>
      )}
    </View>
  );
};

/**
 * The arrow is taken out of the flow and raised by 13, so it sticks out over the popover's upper
 * edge without pushing the text down.
 */
const styles = StyleSheet.create({
  chips: { gap: 8 },
  chip: { gap: 6, paddingHorizontal: 8, borderRadius: 100, backgroundColor: Palette.showWhite },
  popover: {
    ...cardShadowStyle,
    marginTop: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Palette.white,
  },
  arrow: { position: 'absolute', top: -13, left: 24 },
});
