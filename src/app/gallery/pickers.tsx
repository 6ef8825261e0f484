/*
 * Shows single and multiple choice pickers in their usual, error and disabled states. Pickers of
 * one kind share one state, so a choice made in one appears at once in its neighbours, and the
 * variants can be compared with equal content. The first-hear input differs: its props come ready
 * made from its own hook and are spread onto it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FirstHearInput } from '@/flows/first-hear/FirstHearInput';
import { useFirstHear } from '@/flows/first-hear/useFirstHear';
import { LabeledSelect } from '@/ui/pickers/LabeledSelect';
import { Multiselect } from '@/ui/pickers/Multiselect';
import { PickerModalListItem } from '@/ui/pickers/PickerModalListItem';
import { PickerSelect } from '@/ui/pickers/PickerSelect';
import { SemiBoldM2 } from '@/ui/text/variants';

const LENGTHS = [
  { label: '1 hour', value: 1 },
  { label: '2 hours', value: 2 },
  { label: '3 hours', value: 3 },
];

/**
 * Label and value are the same string, so the chosen list holds readable names: "Wood" becomes `{
 * label: 'Wood', value: 'Wood' }`.
 */
const FENCES = ['Wood', 'Wire', 'Stone', 'Vinyl', 'Chain link'].map((label) => ({ label, value: label }));

/**
 * The list items have a fixed `selected`, so pressing one changes nothing.
 */
const nothing = () => undefined;

/** The kit's pickers in their states. */
export const Page = () => {
  // Null stands for no choice yet, which is when a placeholder has its use. The disabled picker
  // doesn't read this state: its value is fixed at 2, the entry "2 hours", whatever the others
  // hold.
  const [length, setLength] = useState<number | null>(null);
  // Written by the first `Multiselect` and read by both, so the disabled one mirrors what is
  // chosen above it.
  const [fences, setFences] = useState<string[]>([]);
  const { input } = useFirstHear();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SemiBoldM2>PickerSelect</SemiBoldM2>
      <PickerSelect items={LENGTHS} value={length} onChange={setLength} placeholder="Not selected" />
      <PickerSelect items={LENGTHS} value={length} onChange={setLength} aria-label="Without a placeholder" />
      <PickerSelect items={LENGTHS} value={length} onChange={setLength} placeholder="Please select" error />
      <PickerSelect items={LENGTHS} value={2} onChange={setLength} aria-label="Disabled" disabled />
      <LabeledSelect label="LabeledSelect" items={LENGTHS} value={length} onChange={setLength} />
      <SemiBoldM2>PickerModalListItem</SemiBoldM2>
      <View>
        <PickerModalListItem selected text="30 days" onPress={nothing} />
        <PickerModalListItem selected colorScheme="grey" text="60 days" onPress={nothing} />
        <PickerModalListItem selected={false} text="90 days" onPress={nothing} />
      </View>
      <SemiBoldM2>Multiselect</SemiBoldM2>
      <Multiselect
        items={FENCES}
        value={fences}
        onChange={setFences}
        withOther
        placeholder="Not selected"
        inputProps={{ placeholder: 'Type something' }}
      />
      <Multiselect items={FENCES} value={fences} onChange={setFences} disabled />
      <SemiBoldM2>FirstHearInput</SemiBoldM2>
      <FirstHearInput {...input} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
});
