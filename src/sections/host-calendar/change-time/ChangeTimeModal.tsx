/*
 * Keeps a draft of the start, the end and the choice of an entire day, and hands it to the
 * opener's onApplyPress only when the selection is applied. Leaving the screen in another way
 * drops the draft. The choose functions check the pair after each pick, and an error disables the
 * button until a valid pick or a switch of the radio rows clears it.
 */
import { useState } from 'react';
import type { ModalParams } from '@/app/routes/modals';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { Dayjs } from '@/data/rules/dayjs';
import { roundEndTime, startTimeBeforeEnd } from '@/data/rules/timesOfDay';
import { BasicScreenModal, ScreenModalBody } from '@/flows/modal-screens/BasicScreenModal';
import { WideButton } from '@/ui/buttons/WideButton';
import { BlockSpecificTime } from './BlockSpecificTime';

/** Chooses the times to block, or whole days, for the screen that opens it. */
export const ChangeTimeModal = ({
  route: { params },
  navigation,
}: HostScreenProps<'CalendarChangeTime', ModalParams>) => {
  const { dateType, onApplyPress } = params;
  const [entireDay, setEntireDay] = useState(params.entireDay);
  // Entire days begin without times, so the fields show "-" if the user changes to specific ones.
  const [startTime, setStartTime] = useState(entireDay ? null : params.startTime);
  const [endTime, setEndTime] = useState(entireDay ? null : roundEndTime(params.endTime));
  const [error, setError] = useState(false);

  // Order matters only for the 'simple' dateType. With others any pair passes.
  const isWrong = (start: Dayjs | null, end: Dayjs | null) =>
    dateType === 'simple' && !startTimeBeforeEnd(start, end);

  const chooseStart = (start: Dayjs) => {
    setStartTime(start);
    // Checks the value just picked, since startTime still holds the old one until the next render.
    setError(isWrong(start, endTime));
  };
  const chooseEnd = (end: Dayjs) => {
    setEndTime(end);
    setError(isWrong(startTime, end));
  };
  const blockEntireDay = (chosen: boolean) => {
    setEntireDay(chosen);
    setError(false);
    if (!chosen) return;
    setStartTime(null);
    setEndTime(null);
  };
  const apply = () => {
    // Catches a pair that no pick has checked, such as the times the screen opened with.
    if (!entireDay && isWrong(startTime, endTime)) return setError(true);
    onApplyPress({ startTime, endTime, entireDay });
    navigation.goBack();
  };

  return (
    <BasicScreenModal title="Select time">
      <ScreenModalBody>
        <BlockSpecificTime
          start={startTime}
          end={endTime}
          entireDay={entireDay}
          setStartTime={chooseStart}
          setEndTime={chooseEnd}
          blockEntireDay={blockEntireDay}
          error={error}
        />
        <WideButton title="Apply selection" disabled={error} onPress={apply} />
      </ScreenModalBody>
    </BasicScreenModal>
  );
};
