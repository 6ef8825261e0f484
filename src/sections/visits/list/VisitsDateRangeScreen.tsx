/*
 * Lets the guest pick a range of days in a draft and hands it to the screen that opened this one.
 * "Apply" passes on the draft and "Clear" passes on `ANY_DAY`; both then go back. Leaving in
 * another way changes nothing.
 */
import { useState } from 'react';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { ANY_DAY, type DayRange } from '@/data/rules/days';
import { BasicScreenModal, ScreenModalBody, ScreenModalFooter } from '@/flows/modal-screens/BasicScreenModal';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { DateRangeCalendar } from '@/ui/calendars/DateRangeCalendar';

/** Chooses the first and the last day for the filter of visits. */
export const VisitsDateRangeScreen = ({
  route,
  navigation,
}: GuestScreenProps<'VisitsDateRange', ModalParams>) => {
  // The caller's own setter travels in the route's params, so this screen needs no shared store.
  const { range, setRange } = route.params;
  const [from, setFrom] = useState(range.from);
  const [to, setTo] = useState(range.to);

  // Takes the range as an argument, because "Clear" must ignore the days picked so far.
  const finish = (chosen: DayRange) => {
    setRange(chosen);
    navigation.goBack();
  };

  return (
    <BasicScreenModal title="Date range">
      <ScreenModalBody>
        <DateRangeCalendar startDate={from} endDate={to} setStartDate={setFrom} setEndDate={setTo} />
      </ScreenModalBody>
      <ScreenModalFooter>
        <FooterButton
          title="Apply"
          onPress={() => finish({ from, to })}
          cancelTitle="Clear"
          onCancelPress={() => finish(ANY_DAY)}
        />
      </ScreenModalFooter>
    </BasicScreenModal>
  );
};
