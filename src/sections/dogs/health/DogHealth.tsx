/*
 * Draws the health tab: a notice, the due dates, the uploaded records and the flea question. Dates
 * and the answer belong to the shared form and wait for the save button. The props for files are
 * passed on to RecordFiles untouched.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { DateField } from '@/ui/fields/DateField';
import { Row } from '@/ui/layout/Row';
import { Labeled } from '@/ui/fields/Labeled';
import { RegularS2, SemiBoldS2 } from '@/ui/text/variants';
import type { DogDate, DogForm, DogFormChange } from '../editor/dogForm';
import { YesNo } from '../YesNo';
import { RecordFiles, type RecordFilesProps } from './RecordFiles';

/**
 * Whatever DogHealth doesn't take out by name goes to RecordFiles, so a prop added to
 * RecordFilesProps gets there without a change here.
 */
interface DogHealthProps extends RecordFilesProps {
  /**
   * An unanswered flea question is null and shows as false. Showing it doesn't write to the form,
   * so null is what gets saved until the owner answers.
   */
  form: DogForm;
  change: (change: DogFormChange) => void;
  /**
   * Opens the picker for the given date; the chosen day comes back through form.
   */
  setShowDateModal: (date: DogDate) => void;
  openVaccinations: () => void;
}

/**
 * Each date is at once the React key, the form field to show and the argument that opens the
 * picker. A new vaccine also needs its field in DogDate, dogForm and dogChanges, or it wouldn't be
 * read and sent as a day.
 */
const VACCINES: { label: string; date: DogDate }[] = [
  { label: 'Rabies next due', date: 'rabiesNextDueAt' },
  { label: 'DHPP next due', date: 'dhppNextDueAt' },
  { label: 'Bordatella next due', date: 'bordatellaNextDueAt' },
  { label: 'Leptospirosis next due', date: 'leptospirosisNextDueAt' },
];

/** What protects the dog, with the papers that show it. */
export const DogHealth = ({
  form,
  change,
  setShowDateModal,
  openVaccinations,
  ...records
}: DogHealthProps) => (
  <View style={styles.form}>
    <Row self="stretch" items="flex-start" style={styles.notice}>
      <Icons.InfoCircleIcon />
      <RegularS2 flex={1}>
        We do not currently use this information for enforcing visit vaccine requirements. You can read about
        visit vaccine requirements{' '}
        <SemiBoldS2 color="primaryGreen500" onPress={openVaccinations}>
          here.
        </SemiBoldS2>
      </RegularS2>
    </Row>
    {VACCINES.map(({ label, date }) => (
      <Labeled key={date} label={label}>
        <DateField
          iconSize={24}
          placeHolder="Select date"
          value={form[date]?.format('MM/DD/YYYY')}
          onPress={() => setShowDateModal(date)}
        />
      </Labeled>
    ))}
    <Labeled label="Upload vaccine records">
      <RecordFiles {...records} />
    </Labeled>
    <YesNo
      question="Is your pup current on flea / parasite preventative?"
      value={form.currentlyFleaPreventative ?? false}
      onChange={(currentlyFleaPreventative) => change({ currentlyFleaPreventative })}
    />
  </View>
);

const styles = StyleSheet.create({
  form: { gap: 24, padding: 16 },
  notice: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: '#FFFBED' },
});
