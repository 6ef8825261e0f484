/*
 * Draws one question of the profile form and holds no state: the props are what useProfile returns
 * as firstHear. A missing answer frames the input and shows a message, otherValueMissed shows
 * another, and the ref on the outer view lets the page scroll here.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { FirstHearInput } from '@/flows/first-hear/FirstHearInput';
import { Palette } from '@/palette';
import { ErrorText } from '@/ui/fields/ErrorText';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import type { Profile } from './useProfile';

/** How a host first heard of Fennock. */
export const FirstHearBlock = ({
  input,
  isMissed,
  ref,
}: NonNullable<Profile['firstHear']> & { ref: Ref<View> }) => (
  <View ref={ref} style={styles.block}>
    <FieldLabel>How did you hear about us?</FieldLabel>
    <FirstHearInput {...input} wrapperStyle={isMissed && styles.missed} />
    <ErrorText show={isMissed} text="This is required" />
    <ErrorText show={input.otherValueMissed} />
  </View>
);

const styles = StyleSheet.create({
  block: { marginTop: 8 },
  missed: { borderWidth: 1, borderRadius: 4, borderColor: Palette.alertError200 },
});
