/*
 * Lets the guest choose a day, a time and a length, and hands them back through the setFilter
 * function in the route parameters. The choice is a draft that begins as the given filter, so
 * closing the screen in another way than by the footer leaves the caller's filter alone.
 * visitOptions derives the times and lengths on offer from that draft on each render.
 */
import { useState } from 'react';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import type { AvailableTime } from '@/data/operations/records';
import { BasicScreenModal, ScreenModalBody, ScreenModalFooter } from '@/flows/modal-screens/BasicScreenModal';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { DateTimeForm } from '@/ui/calendars/DateTimeForm';
import { visitOptions } from './visitOptions';

/** When the spots of a list should be free. A time or a length stays chosen when another day doesn't offer it. */
export const AvailabilityFormScreen = ({
  navigation,
  route: {
    params: { filter, setFilter },
  },
}: GuestScreenProps<'AvailabilityForm', ModalParams>) => {
  const [choice, setChoice] = useState(filter);
  const { times, lengths } = visitOptions(choice);

  // A cleared time or length is stored as undefined, because the code that reads the filter
  // compares startTime with undefined. A null would pass there for a chosen time.
  const change = (changed: Partial<AvailableTime>) => setChoice((current) => ({ ...current, ...changed }));
  // The chosen value replaces the whole filter: Search passes the draft, and Clear an empty
  // object, which brings back the unfiltered list.
  const leaveWith = (chosen: Partial<AvailableTime>) => {
    navigation.goBack();
    setFilter(chosen);
  };

  return (
    <BasicScreenModal title="Availability">
      <ScreenModalBody>
        <DateTimeForm
          startDate={choice.startDate}
          setDate={(startDate) => change({ startDate })}
          timeOptions={times}
          startTime={choice.startTime}
          setStartTime={(startTime) => change({ startTime: startTime ?? undefined })}
          lengthOptions={lengths}
          lengthVisiting={choice.length}
          setLengthVisiting={(length) => change({ length: length ?? undefined })}
        />
      </ScreenModalBody>
      <ScreenModalFooter>
        <FooterButton
          title="Search"
          disabled={!choice.startDate}
          onPress={() => leaveWith(choice)}
          cancelTitle="Clear"
          onCancelPress={() => leaveWith({})}
        />
      </ScreenModalFooter>
    </BasicScreenModal>
  );
};
