/*
 * Shows a fixed greeting with a button that opens the chat. Nothing here checks that the guest is
 * the first: the caller has to, as ReservationDetails does by asking for a total count of 1.
 */
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

/** Helps a host to welcome the first guest ever. */
export const FirstGuestBanner = ({ openChat }: { openChat: () => void }) => (
  <View style={styles.banner}>
    <SemiBoldP>Congrats on your first guest! 🎉</SemiBoldP>
    <RegularP>
      You can send your guest a warm welcome, ask about their dogs and let them know of any house rules.
    </RegularP>
    <SecondaryButton size="large" title="Send a message" onPress={openChat} />
  </View>
);

const styles = StyleSheet.create({
  banner: { gap: 12, padding: 16, borderWidth: 1, borderRadius: 8, borderColor: Palette.fogGray },
});
