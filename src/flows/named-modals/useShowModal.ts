import { createContext, useContext } from 'react';
import type { CalendarInfoParams } from '../info-modals/CalendarInfoModal';
import type { TextButtonParams } from '../info-modals/TextButtonModal';
import type { RoamcardParams } from '../membership-offer/RoamcardModal';
import type { AvailabilityWindowParams } from '../picker-modals/AvailabilityWindowModal';
import type { PickerDogsParams } from '../picker-modals/PickerDogsModal';
import type { PickerSpotsParams } from '../picker-modals/PickerSpotsModal';
import type { ModalsName } from './ModalsName';

// A picker hands back one of the records that it was given, of which its opener may know more than the picker does:
// a method's parameter allows that, a function's doesn't.
type PickerParams<Params extends { onPress: (picked: never) => void }> = Omit<Params, 'onPress'> & {
  onPress(picked: Parameters<Params['onPress']>[0]): void;
};

interface ModalParams {
  [ModalsName.Roamcard]: RoamcardParams;
  [ModalsName.TextButton]: TextButtonParams;
  [ModalsName.AvailabilityWindow]: AvailabilityWindowParams;
  [ModalsName.PickerSpots]: PickerParams<PickerSpotsParams>;
  [ModalsName.CalendarInfo]: CalendarInfoParams;
  [ModalsName.PickerDogs]: PickerParams<PickerDogsParams>;
}

export type NamedModal = {
  [Name in ModalsName]: Name extends keyof ModalParams
    ? { name: Name; params: ModalParams[Name] }
    : { name: Name; params?: undefined };
}[ModalsName];

export const ShowModalContext = createContext<(modal: NamedModal) => void>(() => undefined);

/**
 * `showModal` opens a named modal in the place of one that is open. The modals stand outside the navigation, so what
 * they need to navigate comes in their parameters.
 */
export const useShowModal = () => ({ showModal: useContext(ShowModalContext) });
