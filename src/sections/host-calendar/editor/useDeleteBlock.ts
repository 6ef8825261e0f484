/*
 * Drives the dialog that deletes a block or cuts a single day out of a repeating one. The confirm
 * handler follows the host's choice: taking out a day checks the form, works out what is left of
 * the series and prepares that for the request, while removing needs only the block. Both go
 * through one change button, so they share its busy state and what happens on success.
 */
import { useState } from 'react';
import { addMonths, type Day, patternDate } from '@/data/rules/days';
import type { Zone } from '@/data/rules/timeZone';
import { showAlert } from '@/platform/alert';
import { useAfterHide } from '@/ui/sheet/useAfterHide';
import { type BlockRecord, type CalendarBlock, isRecurring } from '../blockDays';
import { type BlockForm, formFault } from './blockForm';
import { INVALID_DAY } from './DeleteBlockModal';
import { prepare } from './prepare';
import type { useBlockChanges } from './useBlockChanges';
import { useChangeButton } from './useChangeButton';
import { withoutDay } from './withoutDay';

export interface Deletion {
  /** The block as it is stored, and as the form shows it. */
  block: CalendarBlock;
  form: BlockForm;
  /** The day on which the host opened the block. */
  day: Day;
  zone: Zone;
  changes: ReturnType<typeof useBlockChanges>;
  onClose: () => void;
  onDeleted: (block: BlockRecord | null | undefined) => void;
}

/**
 * In months: how far past the form's end day `endDate` lies when the block has no stop.
 */
const TEN_YEARS = 120;

/** Deletes a block, or takes one day out of a repeating one. */
export const useDeleteBlock = ({ block, form, day, zone, changes, onClose, onDeleted }: Deletion) => {
  const isRecurringBlock = isRecurring(block);
  // A repeating block starts on the smaller deletion, so confirming at once takes out one day and
  // not the series.
  const [onlyThisDay, setOnlyThisDay] = useState(isRecurringBlock);
  const [deleteDay, setDeleteDay] = useState(day);
  const { afterHide, onModalHide } = useAfterHide();
  const { busy, send } = useChangeButton((changed) => {
    // The report is registered before the dialog is told to close, so it is in place when the
    // dialog hides.
    afterHide(() => onDeleted(changed));
    onClose();
  });

  const takeDayOut = () => {
    const fault = formFault(form);
    if (fault) return showAlert('Error', fault);
    const rest = withoutDay(form, block, deleteDay);
    if (!rest) return showAlert(...INVALID_DAY);
    const kept = prepare(rest.kept, zone);
    // Without a copy nothing goes on after the day, and a single update is enough.
    const copy = rest.copy && prepare(rest.copy, zone);
    send(
      () => changes.takeDayOut(block, kept, copy),
      `Calendar, edit block, params: ${JSON.stringify(kept)}, repeat step, params: ${JSON.stringify(copy)}`,
    );
  };
  const removeBlock = () =>
    send(() => changes.remove(block), `Calendar, remove block, block_id: ${block.id}`);

  return {
    onConfirmPress: onlyThisDay ? takeDayOut : removeBlock,
    loading: busy,
    onClose,
    onModalHide,
    isRecurringBlock,
    recurringBlockDayToDelete: onlyThisDay,
    onDeleteRecurringBlockDay: setOnlyThisDay,
    deleteDay,
    setDeleteDay,
    startDate: form.startDay,
    endDate: block.stops ? patternDate(block.stops) : addMonths(form.endDay, TEN_YEARS),
  };
};
