/*
 * Shows the title and numbered steps that `howItWorks` writes for the offer, between two dividers.
 */
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/ui/layout/Divider';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { howItWorks, type Offer } from './signUpTexts';

export const HowItWorks = ({ offer }: { offer: Offer }) => {
  // The steps come with their numbers in the text, so each is unique and can serve as its own key.
  const { title, steps } = howItWorks(offer);
  return (
    <View style={styles.block}>
      <Divider />
      <SemiBoldP role="heading">{title}</SemiBoldP>
      {steps.map((step) => (
        <RegularP key={step}>{step}</RegularP>
      ))}
      <Divider />
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: 16 },
});
