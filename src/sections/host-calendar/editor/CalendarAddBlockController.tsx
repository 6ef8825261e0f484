/*
 * Connects the block form to its pickers, its checks and the server. `useBlockForm` holds the form
 * and drives the pickers; saving checks the form, turns it into request variables with `prepare`
 * and hands the request to `send`. Saving and deleting both end in `finish`, which leaves the
 * screen and passes the changed block back. A block in the route's params decides between creating
 * and updating, and whether deletion is offered at all.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostCalendarParams } from '@/app/routes/hostCalendar';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { today } from '@/data/rules/days';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useLeave } from '@/flows/navigation/useLeave';
import { Palette } from '@/palette';
import { showAlert } from '@/platform/alert';
import { SelectDayModal } from '@/ui/calendars/SelectDayModal';
import { SelectTimeModal } from '@/ui/calendars/SelectTimeModal';
import type { BlockRecord } from '../blockDays';
import { formFault, stopFault } from './blockForm';
import { CalendarAddBlock } from './CalendarAddBlock';
import { DeleteBlockModal } from './DeleteBlockModal';
import { prepare } from './prepare';
import { useBlockChanges } from './useBlockChanges';
import { useBlockForm } from './useBlockForm';
import { useChangeButton } from './useChangeButton';
import { type Deletion, useDeleteBlock } from './useDeleteBlock';
import { WeekDaysModal } from './WeekDaysModal';

type BlockRoute = 'CalendarAddBlockController' | 'CalendarEditBlock';

/**
 * A component of its own because `useDeleteBlock` is a hook and can't be called conditionally: it
 * is mounted only when there is a block.
 */
const Deletion = ({ present, ...deletion }: Deletion & { present: boolean }) => (
  <DeleteBlockModal {...useDeleteBlock(deletion)} present={present} />
);

/** Blocks time on a spot's calendar; a block that it is given it changes or deletes. */
export const CalendarAddBlockController = ({
  route: { params },
  navigation,
}: HostScreenProps<BlockRoute, HostCalendarParams>) => {
  const { spot, onBack } = params;
  // Only some params have a `block` key, hence the check before reading it.
  const block = 'block' in params ? params.block : undefined;
  // Worked out once, so a screen left open past midnight keeps its day. Without a day in the
  // params it is today at the spot, which may differ from today on the phone.
  const [day] = useState(() => params.day ?? today(spot.timezone));
  const { form, dayPicker, timePicker, weekDays, ...choices } = useBlockForm(day, spot.timezone, block);
  const changes = useBlockChanges(spot.id);
  const [deleting, setDeleting] = useState(false);
  const showFlashMessage = useFlashMessage();
  const leave = useLeave(navigation);
  useEffect(() => crashlyticsLog(`calendar, add block ${String(params.day)}`), [params.day]);

  // Runs after a save and after a deletion. The caller's `onBack` hears of it only when there is a
  // record to pass on.
  const finish = (changed: BlockRecord | null | undefined) => {
    leave();
    showFlashMessage({ msTimer: 1200 });
    if (changed) onBack?.(changed);
  };
  const { busy, send } = useChangeButton(finish);

  const saveChanges = () => {
    // The first fault wins and nothing is sent. On one day, a start and an end both at minute 600
    // give 'End time must be after start time', whatever the repetition says.
    const fault = formFault(form) ?? stopFault(form);
    if (fault) return showAlert('Error', fault);
    const variables = prepare(form, spot.timezone);
    // The request goes in as a function, so `send` starts it, while the variables are already
    // fixed. The text beside it describes the change and its parameters.
    send(
      () => (block ? changes.update(block.id, variables) : changes.create(variables)),
      `Calendar, ${block ? 'edit block' : `add block, initial params: ${JSON.stringify(form)}`}, params: ${JSON.stringify(variables)}`,
    );
  };

  return (
    <View style={styles.screen}>
      <CalendarAddBlock
        form={form}
        onOpenDateSelectModal={choices.openPicker}
        onRepeatAtChange={choices.repeat}
        onSetIsRepeatUntil={choices.setIsRepeatUntil}
        onOpenDeleteBlockModal={block && (() => setDeleting(true))}
        onSubmit={saveChanges}
        loading={busy}
      />
      <WeekDaysModal {...weekDays} />
      <SelectDayModal {...dayPicker} />
      {timePicker && <SelectTimeModal {...timePicker} />}
      {block && (
        <Deletion
          block={block}
          form={form}
          day={day}
          zone={spot.timezone}
          changes={changes}
          present={deleting}
          onClose={() => setDeleting(false)}
          onDeleted={finish}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
});
