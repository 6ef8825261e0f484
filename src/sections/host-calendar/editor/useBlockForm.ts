/*
 * Holds the form of a calendar block and turns it into props for a day picker, a time picker and a
 * week day chooser. One target says which field is being set: opening a picker stores it, and the
 * apply handlers read it to decide where the picked value goes. Picked days and times pass through
 * `withChoice`, while the repetition settings are written straight into the form.
 */
import { useState } from 'react';
import { CUSTOM_DAYS } from '@/data/rules/bookings/calendarBlockOptions';
import { type Dayjs, dayjs } from '@/data/rules/dayjs';
import { type Day, today } from '@/data/rules/days';
import { END_OF_DAY, minutesOf } from '@/data/rules/timesOfDay';
import type { Zone } from '@/data/rules/timeZone';
import { showAlert } from '@/platform/alert';
import { afterDelay } from '@/ui/sheet/afterDelay';
import type { CalendarBlock } from '../blockDays';
import { type BlockForm, daysWithStart, isOneDay, openForm, STOPS_TOO_EARLY, withChoice } from './blockForm';

/** What the open picker sets. */
export type DateSelectTarget =
  'START_DATE_DAY' | 'START_DATE_TIME' | 'END_DATE_DAY' | 'END_DATE_TIME' | 'REPEAT_UNTIL';

const DAY_TITLES: Partial<Record<DateSelectTarget, string>> = {
  START_DATE_DAY: 'Select start date',
  END_DATE_DAY: 'Select end date',
};

/**
 * A clock time for what reads hour and minute only, on a day on which no clock changes. The end of a day is its last
 * second.
 */
const clockOf = (minutes: number): Dayjs =>
  dayjs('2001-01-10').add(Math.min(minutes * 60, END_OF_DAY * 60 - 1), 'second');

/** The form and the pickers that fill it. */
export const useBlockForm = (day: Day, zone: Zone, block?: CalendarBlock) => {
  // The form is opened once, on the first render; a later change of `day` or `block` doesn't reset
  // it.
  const [form, setForm] = useState(() => openForm(day, block));
  const [target, setTarget] = useState<DateSelectTarget>('START_DATE_DAY');
  const [picking, setPicking] = useState(false);
  const [choosingDays, setChoosingDays] = useState(false);
  // The spelling of the target decides which picker shows and which end it sets. 'REPEAT_UNTIL'
  // counts as neither a time nor a start, so it gets the day picker with the end day shown.
  const isTime = target.endsWith('TIME');
  const isStart = target.startsWith('START');
  const shownDay = isStart ? form.startDay : form.endDay;

  const choose = (choice: Partial<BlockForm>) => setForm((current) => withChoice(current, choice));
  const close = () => setPicking(false);

  const pickDay = (picked: Day | null) => {
    // Nothing is picked when the shown day is tapped.
    const chosen = picked ?? shownDay;
    // A new start sets the end to the same day, so a longer span has to be picked again. A day to
    // repeat until must lie after the end day: with an end on 2026-04-06 the 6th is refused and
    // the 7th is taken.
    if (isStart) {
      // A block that repeats on certain days already keeps to them.
      const customDays = block?.weekDays?.length ? form.customDays : daysWithStart(form, chosen);
      choose({ startDay: chosen, endDay: chosen, customDays });
    } else if (target === 'END_DATE_DAY') choose({ endDay: chosen });
    else if (chosen > form.endDay) choose({ repeatUntil: chosen });
    else showAlert('Error', STOPS_TOO_EARLY);
  };
  const pickTime = (time: Dayjs) =>
    choose(isStart ? { startMinutes: minutesOf(time) } : { endMinutes: minutesOf(time) });
  const blockEntireDay = () => {
    choose({ entireDay: true, startMinutes: 0, endMinutes: END_OF_DAY });
    close();
  };

  const openPicker = (opened: DateSelectTarget) => {
    setTarget(opened);
    setPicking(true);
  };
  const repeat = (repeatAt: BlockForm['repeatAt']) => {
    setForm((current) => ({ ...current, repeatAt }));
    // The choice can be read before the sheet covers it.
    if (repeatAt === CUSTOM_DAYS) afterDelay(500, () => setChoosingDays(true));
  };
  const setIsRepeatUntil = (isRepeatUntil: boolean) => {
    // Closing the picker without a choice leaves the switch on, with the `repeatUntil` that the
    // form already had.
    setForm((current) => ({ ...current, isRepeatUntil }));
    if (isRepeatUntil) openPicker('REPEAT_UNTIL');
  };

  return {
    form,
    openPicker,
    repeat,
    setIsRepeatUntil,
    dayPicker: {
      title: DAY_TITLES[target],
      currentDate: shownDay,
      minDate: today(zone),
      onApplyPress: pickDay,
      present: picking && !isTime,
      onClose: close,
    },
    timePicker: picking &&
      isTime && {
        time: clockOf(isStart ? form.startMinutes : form.endMinutes),
        type: isStart ? 'start' : 'end',
        onApplyPress: pickTime,
        showBlockEntireDay: isOneDay(form),
        onBlockEntireDay: blockEntireDay,
        present: true,
        onClose: close,
      },
    weekDays: {
      selectedDays: form.customDays,
      onDonePress: (customDays: readonly string[]) => setForm((current) => ({ ...current, customDays })),
      present: choosingDays,
      onClose: () => setChoosingDays(false),
    },
  };
};
