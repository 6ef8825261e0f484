/*
 * Asks how the spot is fenced and moves on as soon as an answer is pressed, with no button to
 * continue. The answer is kept in the state of the stepper under enclosureType, where it outlives
 * this screen and from where the photos step takes it.
 */
import { StyleSheet, View } from 'react-native';
import { Enclosure } from '@/data/schema/enumerations';
import { useStepSubmit } from '@/flows/stepper/stepperContext';
import { useStepState } from '@/flows/stepper/useStepState';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { WideButton } from '@/ui/buttons/WideButton';
import { Row } from '@/ui/layout/Row';
import { BoldItalicP, MediumP, RegularP, SemiBoldM2, SemiBoldP } from '@/ui/text/variants';

export const SelectSpotFenceScreen = () => {
  const [enclosureType, setEnclosureType] = useStepState<string | null>('enclosureType', null);
  const submit = useStepSubmit();
  // Builds the props that the three buttons have in common. The value already chosen is disabled,
  // which shows the earlier answer to a host who comes back to this step.
  const choice = (value: string) => ({
    disabled: value === enclosureType,
    onPress: () => {
      // Stored before the submit, which leaves this step: the answer has to be in the shared state
      // for the steps that follow.
      setEnclosureType(value);
      submit();
    },
  });
  return (
    <View style={styles.page}>
      <Row self="stretch" style={styles.banner}>
        <Icons.CheckmarkOutlineIcon size={24} color={Palette.alertSuccess500} />
        <RegularP flex={1}>
          <SemiBoldP>Your spot is live! </SemiBoldP>
          Complete it to attract your first guests.
        </RegularP>
      </Row>
      <View style={styles.question}>
        <Icons.FenceIcon size={48} />
        <SemiBoldM2 role="heading">Is your spot fenced?</SemiBoldM2>
      </View>
      <WideButton title="It’s fully fenced" {...choice(Enclosure.FullyFenced)} />
      <WideButton title="It’s partially fenced" {...choice(Enclosure.PartiallyFenced)} />
      <WideButton
        titleElement={
          <MediumP>
            It’s <BoldItalicP>not</BoldItalicP> fenced
          </MediumP>
        }
        {...choice(Enclosure.Unfenced)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  banner: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: Palette.honeyDew },
  question: { alignItems: 'center', gap: 16, paddingVertical: 16 },
});
