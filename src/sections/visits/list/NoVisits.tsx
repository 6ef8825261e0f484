/*
 * Fills the empty list of visits with one of two messages: a filter that matches nothing asks for
 * another filter, while a guest without visits also gets a button to look for spots.
 */
import { StyleSheet, View } from 'react-native';
import { WideButton } from '@/ui/buttons/WideButton';
import { Divider } from '@/ui/layout/Divider';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';

interface NoVisitsProps {
  onButtonPress: () => void;
  /**
   * Decides the wording, and whether `onButtonPress` can be reached at all.
   */
  filterOn: boolean;
}

export const NoVisits = ({ onButtonPress, filterOn }: NoVisitsProps) => (
  <View style={styles.block}>
    <SemiBoldM1 align="center">{filterOn ? 'No visits found' : 'No visits yet'}</SemiBoldM1>
    <RegularP align="center">
      {filterOn
        ? 'Please try a different filter'
        : 'Once you book a spot, you can see the visits you have booked here.'}
    </RegularP>
    {!filterOn && (
      <>
        <Divider />
        <WideButton title="Explore more spots" onPress={onButtonPress} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({ block: { gap: 16, marginTop: 48 } });
