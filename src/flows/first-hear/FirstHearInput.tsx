import type { Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Field } from '@/ui/fields/Field';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { LabeledField } from '@/ui/fields/LabeledField';
import type { TextInputHandle } from '@/ui/fields/TextInput';
import { PickerSelect } from '@/ui/pickers/PickerSelect';
import { RegularS2 } from '@/ui/text/variants';
import { asksForAccount, HOW_DID_YOU_HEAR_RANDOM, OTHER_ANSWER } from './firstHear';

interface FirstHearInputProps {
  /**
   * A picker value, not always a label: "Other" arrives as OTHER_ANSWER. A free text recorded
   * earlier equals neither that nor a network, so no follow-up field opens for it.
   */
  firstHear?: string | null;
  setFirstHear: (answer: string | null) => void;
  firstHearErr?: boolean;
  otherHearValue: string;
  onChangeOtherValue: (text: string) => void;
  otherValueInput?: Ref<TextInputHandle>;
  /**
   * Marks the free text field as an error; the account field has no such mark because it is
   * optional.
   */
  otherValueMissed?: boolean;
  firstHearSocialMedia?: string | null;
  setFirstHearSocialMedia: (account: string) => void;
  firstHearSocialMediaInput?: Ref<TextInputHandle>;
  viewStyle?: StyleProp<ViewStyle>;
  /** Of the frame around the list of answers. */
  wrapperStyle?: StyleProp<ViewStyle>;
}

/**
 * Labels double as values except for "Other": 'Reddit' stays 'Reddit', while 'Other' becomes
 * '__custom', the value that the free text field below is tied to. The list is built once, at
 * load, from the order drawn for this run.
 */
const ANSWERS = HOW_DID_YOU_HEAR_RANDOM.map((label) => ({
  label,
  value: label === 'Other' ? OTHER_ANSWER : label,
}));

/** How somebody first heard of Fennock. Its owner decides when an answer is missing. */
export const FirstHearInput = ({
  firstHear,
  setFirstHear,
  firstHearErr,
  otherHearValue,
  onChangeOtherValue,
  otherValueInput,
  otherValueMissed,
  firstHearSocialMedia,
  setFirstHearSocialMedia,
  firstHearSocialMediaInput,
  viewStyle,
  wrapperStyle,
}: FirstHearInputProps) => (
  <View style={viewStyle}>
    <PickerSelect
      aria-label="How did you first hear about Fennock?"
      items={ANSWERS}
      placeholder="Please select"
      value={firstHear}
      onChange={setFirstHear}
      error={firstHearErr}
      wrapperStyle={wrapperStyle}
    />
    {firstHear === OTHER_ANSWER && (
      <View style={styles.more}>
        <LabeledField
          label="Specify which other"
          placeholder="Please write it here"
          inputRef={otherValueInput}
          value={otherHearValue}
          onChangeText={onChangeOtherValue}
          status={otherValueMissed ? 'error' : undefined}
        />
      </View>
    )}
    {asksForAccount(firstHear) && (
      <View style={styles.more}>
        <FieldLabel>{`From what ${firstHear} user did you hear about Fennock? (optional)`}</FieldLabel>
        <Field
          aria-label={`${firstHear} user`}
          placeholder="@fennocks"
          autoCapitalize="none"
          inputRef={firstHearSocialMediaInput}
          value={firstHearSocialMedia}
          onChangeText={setFirstHearSocialMedia}
        />
        <RegularS2 color="mediumGray" margin={{ top: 4 }}>
          Please use the exact account starting with “@” (e.g. @fennocks)
        </RegularS2>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  more: { marginTop: 16 },
});
