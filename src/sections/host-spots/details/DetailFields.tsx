/*
 * Offers the two kinds of answers that the sections of the details form are built from, a free
 * text and a choice from a list. Both read their value from details.form by the field's name and
 * write it back through details.change, so they hold no copy of their own. The types of field keep
 * a name out where its value would not fit the control.
 */
import { View } from 'react-native';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';
import { ErrorText } from '@/ui/fields/ErrorText';
import { Field } from '@/ui/fields/Field';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { FieldLabelInfo } from '@/ui/fields/FieldLabelInfo';
import { PickerSelect } from '@/ui/pickers/PickerSelect';
import type { DetailsForm, Missing } from './detailsForm';
import type { Details } from './useDetails';

/** A question of the form, with a button where there is more to say about it. */
const HelpLabel = ({ title, help }: { title: string; help?: string }) => {
  const { showModal } = useShowModal();
  if (!help) return <FieldLabel>{title}</FieldLabel>;
  const explain = () =>
    showModal({ name: ModalsName.TextButton, params: { title: 'Spot details', text: help } });
  return <FieldLabelInfo onPress={explain}>{title}</FieldLabelInfo>;
};

/**
 * Maps each field of the form to its own name if its type fits Value and to never if not, then
 * indexes by all keys, which leaves a union of the fitting names. A field that may be null is thus
 * in FieldOf<string | null> but not in FieldOf<string>.
 */
type FieldOf<Value> = {
  [Name in keyof DetailsForm]: DetailsForm[Name] extends Value ? Name : never;
}[keyof DetailsForm];

interface TextAnswerProps {
  details: Details;
  field: FieldOf<string>;
  /**
   * The title is also the accessible name, by which the tests find the field, star included.
   */
  title: string;
  help?: string;
  placeholder: string;
}

export const TextAnswer = ({ details, field, title, help, placeholder }: TextAnswerProps) => (
  <View>
    <HelpLabel title={title} help={help} />
    <Field
      aria-label={title}
      placeholder={placeholder}
      multiline
      autoGrow
      value={details.form[field]}
      onChangeText={(text) => details.change({ [field]: text })}
      onBlur={() => details.updateMissedValues(field as Missing)}
      missedValue={details.missing.has(field as Missing)}
      style={{ minHeight: 96, maxHeight: 200 }}
    />
    <ErrorText show={details.missing.has(field as Missing)} />
  </View>
);

interface ChoiceAnswerProps {
  details: Details;
  /**
   * The gaps question is drawn by FencingSection with a control of its own.
   */
  field: Exclude<FieldOf<string | null>, 'gaps'>;
  title: string;
  help?: string;
  options: { label: string; value: string }[];
  /** The spot's own answer: one that was given can't be taken back. */
  stored?: string | null;
  /**
   * Unlike TextAnswer, a choice does not look into details.missing itself, so the caller has to
   * pass this.
   */
  missing?: boolean;
}

export const ChoiceAnswer = ({
  details,
  field,
  title,
  help,
  options,
  stored,
  missing,
}: ChoiceAnswerProps) => (
  <View>
    <HelpLabel title={title} help={help} />
    <PickerSelect
      aria-label={title}
      items={options}
      value={details.form[field]}
      onChange={(value) => details.change({ [field]: value })}
      placeholder={stored ? undefined : 'Not selected'}
      error={missing}
    />
  </View>
);
