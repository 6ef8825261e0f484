/** A new name gets its sheet in `modalBodies` and its parameters in `useShowModal`. */
export enum ModalsName {
  DogsCount,
  AddEditExtras,
  GuestRules,
  HostRules,
  Roamcard,
  TextButton,
  AutoMessages,
  AvailabilityWindow,
  PickerSpots,
  CalendarInfo,
  Survey,
  Secret,
  PickerDogs,
}
