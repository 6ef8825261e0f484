/** A phone reads a dialog from its first line on. */
export const useDialogName = (_onScreen: boolean) => undefined;
