/*
 * Renders a banner with a question about the other side's rules and a link to read them. One name,
 * `bannerAbout`, decides both the wording and the sheet that opens, so the two cannot disagree.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette } from '@/palette';
import { textUnderline } from '@/ui/styles/shadows';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { ModalsName } from '../named-modals/ModalsName';
import { useShowModal } from '../named-modals/useShowModal';

interface BannerAboutOthersRulesProps {
  /**
   * Limited to the two rule sheets, because the name goes straight to `showModal`.
   */
  bannerAbout: ModalsName.GuestRules | ModalsName.HostRules;
  style?: StyleProp<ViewStyle>;
}

/** Leads from one side's rules to those of the other side. */
export const BannerAboutOthersRules = ({ bannerAbout, style }: BannerAboutOthersRulesProps) => {
  const { showModal } = useShowModal();
  // Any name but `HostRules` reads as guests, so a third one would need its own case.
  const others = bannerAbout === ModalsName.HostRules ? 'hosts' : 'guests';

  return (
    <View style={[styles.banner, style]}>
      <SemiBoldP>{`Do ${others} have to follow any rules?`}</SemiBoldP>
      <RegularP>
        Yes! You can read them{' '}
        <SemiBoldP
          role="link"
          color="primaryGreen500"
          style={textUnderline}
          onPress={() => showModal({ name: bannerAbout })}
        >
          here.
        </SemiBoldP>
      </RegularP>
    </View>
  );
};

const styles = StyleSheet.create({
  banner: { padding: 16, borderRadius: 8, backgroundColor: Palette.showWhite },
});
