/** Which header a sheet draws when it isn't given one of its own. */
export enum ModalHeaderStyle {
  Dash,
  Info,
  Simple,
  Empty,
  Done,
}
