/*
 * Shows a promo code in a bordered box beside a Copy button. A press runs copy through attempt,
 * which puts the code on the clipboard and then raises a flash message.
 */
import { StyleSheet, View } from 'react-native';
import { attempt } from '@/data/analytics/attempt';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { Palette } from '@/palette';
import { copyText } from '@/platform/clipboard';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Row } from '@/ui/layout/Row';
import { MediumP } from '@/ui/text/variants';

/** The code for first visits, to hand out. */
export const PromoCode = ({ code }: { code: string }) => {
  // The message comes from the provider's hook, so it has to be taken here during render and not
  // inside copy.
  const showFlashMessage = useFlashMessage();
  // The await keeps the order: if copyText rejects, copy stops there and no message claims that
  // the code was copied.
  const copy = async () => {
    await copyText(code);
    showFlashMessage({ title: 'Copied to clipboard!', description: '' });
  };
  return (
    <Row self="stretch" content="space-between">
      <View style={styles.box}>
        <MediumP numberOfLines={1}>{code}</MediumP>
      </View>
      <SecondaryButton title="Copy" onPress={() => void attempt(copy)} style={styles.button} />
    </Row>
  );
};

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    width: '60%',
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Palette.softGray,
    backgroundColor: Palette.white,
  },
  button: { paddingHorizontal: 12, backgroundColor: Palette.white },
});
