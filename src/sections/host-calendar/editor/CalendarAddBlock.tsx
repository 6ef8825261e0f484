/*
 * Draws the form for blocked time and keeps no state of its own. Values come in through `form` and
 * each press goes out through a callback, so a change shows only once the owner passes a new form.
 * Whether the block can repeat is worked out from the form on every render with `isOneDay` and
 * `isRepeating`. The presence of the delete callback alone turns the form from adding into
 * editing: it changes the heading and adds the delete row.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { REPEATS_OPTIONS } from '@/data/rules/bookings/calendarBlockOptions';
import { dayjs } from '@/data/rules/dayjs';
import type { Day } from '@/data/rules/days';
import { clockText } from '@/data/rules/timesOfDay';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { DateField } from '@/ui/fields/DateField';
import { Labeled } from '@/ui/fields/Labeled';
import { Row } from '@/ui/layout/Row';
import { PickerSelect } from '@/ui/pickers/PickerSelect';
import { RegularP, RegularS1, SemiBoldM1 } from '@/ui/text/variants';
import { type BlockForm, isOneDay, isRepeating } from './blockForm';
import { RepeatUntilPicker } from './RepeatUntilPicker';
import type { DateSelectTarget } from './useBlockForm';

interface CalendarAddBlockProps {
  form: BlockForm;
  /**
   * Is told which field was pressed: the start or the end, and of it the day or the time.
   */
  onOpenDateSelectModal: (target: DateSelectTarget) => void;
  /**
   * Gets real choices only; an empty one from the picker is dropped before it.
   */
  onRepeatAtChange: (repeatAt: BlockForm['repeatAt']) => void;
  /**
   * True asks for a last day, false lets the block repeat without one.
   */
  onSetIsRepeatUntil: (isRepeatUntil: boolean) => void;
  /** For a block that is there already. */
  onOpenDeleteBlockModal?: () => void;
  onSubmit: () => void;
  loading: boolean;
}

/**
 * The day carries no zone and is read and written in the same one, so '2026-03-08' shows as 'Mar
 * 08, 2026' wherever the phone is.
 */
const dayText = (day: Day) => dayjs(day).format('MMM DD, YYYY');

/** When a block is, how it repeats, and the ways to save or delete it. */
export const CalendarAddBlock = ({
  form,
  onOpenDateSelectModal,
  onRepeatAtChange,
  onSetIsRepeatUntil,
  onOpenDeleteBlockModal,
  onSubmit,
  loading,
}: CalendarAddBlockProps) => {
  // Builds the day and time fields of one end of the block. The order of `targets` counts: the
  // first opens from the day field, the second from the time field. 'To', for one, passes
  // END_DATE_DAY and then END_DATE_TIME.
  const moment = (
    label: string,
    day: Day,
    time: number,
    targets: [DateSelectTarget, DateSelectTarget],
  ): ReactNode => (
    <Labeled label={label}>
      <View style={styles.moment}>
        <DateField
          aria-label={`${label}: ${dayText(day)}`}
          value={dayText(day)}
          iconSize={24}
          style={styles.date}
          onPress={() => onOpenDateSelectModal(targets[0])}
        />
        <DateField
          aria-label={`${label}: ${clockText(time)}`}
          value={clockText(time)}
          icon={Icons.ClockOutlineIcon}
          iconSize={23}
          style={styles.time}
          onPress={() => onOpenDateSelectModal(targets[1])}
        />
      </View>
    </Labeled>
  );

  // A block over several days can't repeat, and `formFault` refuses one that does. With a start on
  // 2026-03-08, an end on 2026-03-09 and `repeatAt` 'WEEKLY', the repeat picker is disabled but
  // keeps showing its value, the note appears below it and 'Repeat until' is hidden. The footer
  // button sits outside the scroll view, so it stays in reach however long the form gets.
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.form}>
        <SemiBoldM1>{onOpenDeleteBlockModal ? 'Edit blocked time' : 'Block time'}</SemiBoldM1>
        {moment('From', form.startDay, form.startMinutes, ['START_DATE_DAY', 'START_DATE_TIME'])}
        {moment('To', form.endDay, form.endMinutes, ['END_DATE_DAY', 'END_DATE_TIME'])}
        <Labeled label="Repeat this block?">
          <PickerSelect
            aria-label="Repeat this block?"
            items={REPEATS_OPTIONS}
            value={form.repeatAt}
            onChange={(choice) => choice && onRepeatAtChange(choice)}
            disabled={!isOneDay(form)}
          />
          {!isOneDay(form) && (
            <RegularS1 margin={{ top: 8 }}>
              Blocks that span multiple days can’t be set as recurring
            </RegularS1>
          )}
        </Labeled>
        {isOneDay(form) && isRepeating(form) && (
          <Labeled label="Repeat until">
            <RepeatUntilPicker
              value={form.isRepeatUntil}
              date={dayText(form.repeatUntil)}
              onChange={onSetIsRepeatUntil}
            />
          </Labeled>
        )}
        {onOpenDeleteBlockModal && (
          <Row onPress={onOpenDeleteBlockModal} style={styles.delete}>
            <AmenityIcons.TrashCan color={Palette.alertError500} />
            <RegularP color="alertError500">Delete blocked time</RegularP>
          </Row>
        )}
      </ScrollView>
      <FooterButton title="Add to calendar" loading={loading} onPress={onSubmit} />
    </>
  );
};

const styles = StyleSheet.create({
  form: { gap: 24, padding: 16 },
  moment: { flexDirection: 'row', gap: 8 },
  // On the smallest phones both just fit.
  date: { flex: 5 },
  time: { flex: 4 },
  delete: { gap: 8, minHeight: 44 },
});
