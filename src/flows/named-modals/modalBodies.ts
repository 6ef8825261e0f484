/*
 * Maps the name of a modal to a function that loads and returns its component.
 * `MultiModalProvider` looks the name up, calls the function while rendering and creates the
 * element; for a name without an entry it draws nothing.
 */
import type { ComponentType } from 'react';
import { ModalsName } from './ModalsName';

/** The sheet of each name; two names have none. A sheet's code loads when it is first opened. */
export const modalBodies: Partial<Record<ModalsName, () => ComponentType<{ onModalHide: () => void }>>> = {
  // The `require` has to stay inside the function, or the sheet would load together with this
  // table. Later calls get the same component from the module cache, so a new render of the
  // provider doesn't mount the open sheet anew.
  [ModalsName.GuestRules]: () => require('../rules/GuestRulesModal').GuestRulesModal,
  [ModalsName.HostRules]: () => require('../rules/HostRulesModal').HostRulesModal,
  [ModalsName.Roamcard]: () => require('../membership-offer/RoamcardModal').RoamcardModal,
  [ModalsName.TextButton]: () => require('../info-modals/TextButtonModal').TextButtonModal,
  [ModalsName.AutoMessages]: () => require('../auto-messages/AutoMessagesModal').AutoMessagesModal,
  [ModalsName.AvailabilityWindow]: () =>
    require('../picker-modals/AvailabilityWindowModal').AvailabilityWindowModal,
  [ModalsName.PickerSpots]: () => require('../picker-modals/PickerSpotsModal').PickerSpotsModal,
  [ModalsName.CalendarInfo]: () => require('../info-modals/CalendarInfoModal').CalendarInfoModal,
  [ModalsName.Survey]: () => require('../survey/SurveyModal').SurveyModal,
  [ModalsName.Secret]: () => require('../server-switcher/SecretModal').SecretModal,
  [ModalsName.PickerDogs]: () => require('../picker-modals/PickerDogsModal').PickerDogsModal,
};
