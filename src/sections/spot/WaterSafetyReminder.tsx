/*
 * Shows a reminder about safety around water, with a link that opens SAFE_PRACTISES in the
 * RootWebView screen.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { AppNavBarParams } from '@/app/routes/root';
import { SAFE_PRACTISES } from '@/data/client/externalPages';
import { Icons } from '@/icons/Icons';
import { IconTitleStart } from '@/ui/rows/IconTitleStart';
import { textUnderline } from '@/ui/styles/shadows';
import { MediumP, RegularP, SemiBoldP } from '@/ui/text/variants';

export const WaterSafetyReminder = ({ showTitle = false }: { showTitle?: boolean }) => {
  // Typed with the app's own routes, so the compiler checks the screen's name and its url.
  const navigation = useNavigation<NavigationProp<AppNavBarParams>>();
  // The link is a text inside the paragraph's text, so it wraps along with the sentence. The
  // explicit space before it is needed because JSX drops the line break there.
  return (
    <IconTitleStart>
      <Icons.SafetyFloatIcon />
      <View>
        {showTitle && <SemiBoldP>Water safety notice</SemiBoldP>}
        <RegularP>
          Make sure to practice dog and human safety around water.{' '}
          <MediumP
            color="primaryGreen500"
            onPress={() => navigation.navigate('RootWebView', { url: SAFE_PRACTISES })}
            style={textUnderline}
          >
            Read more.
          </MediumP>
        </RegularP>
      </View>
    </IconTitleStart>
  );
};
