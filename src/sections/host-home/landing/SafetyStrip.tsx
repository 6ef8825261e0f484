/*
 * Shows a tinted strip with a shield, a sentence on insurance and a link that opens the insurance
 * page through openOutside.
 */
import { StyleSheet } from 'react-native';
import { HOST_INSURANCE_URL } from '@/data/client/externalPages';
import { openOutside } from '@/data/device/openOutside';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

/**
 * The link is a text nested in the paragraph, so it wraps with the sentence instead of standing as
 * a block. The explicit space before it is needed because JSX drops the line break there.
 */
export const SafetyStrip = () => (
  <Row self="stretch" items="flex-start" style={styles.strip}>
    <Icons.ShieldIcon color={Palette.primaryGreen600} />
    <RegularP flex={1}>
      <SemiBoldP>Safety first.</SemiBoldP> Each visit is covered by our host protection insurance, at no cost
      to you.{' '}
      <SemiBoldP color="primaryGreen600" onPress={() => openOutside(HOST_INSURANCE_URL)}>
        Read more
      </SemiBoldP>
    </RegularP>
  </Row>
);

const styles = StyleSheet.create({
  strip: { gap: 16, paddingHorizontal: 16, paddingVertical: 24, backgroundColor: Palette.primaryGreen100 },
});
