/** A dialog of the phone itself, which lies over the app. */
export interface Dialog {
  texts: string[];
  buttons: Record<string, () => void>;
}

/**
 * Ordered by Android's numbers, so that an index less 3 gives -3, -2 and -1.
 */
const ON_ANDROID = ['buttonNeutral', 'buttonNegative', 'buttonPositive'];

interface IPhoneAlert {
  title: string;
  message: string;
  /** By their numbers. */
  buttons: Record<string, string>[];
}

interface AndroidPicker {
  value: number;
  dialogButtons: { neutral: { label?: string } };
}

/** The phone's own dialogs, and the native modules that open them. */
export const createDialogs = () => {
  // The dialogs that are open, the latest last. Both alerts and pickers go through `show`, so they
  // share this one stack.
  const open: Dialog[] = [];
  const show = (texts: string[], buttons: [label: string | undefined, press: () => void][]) => {
    const dialog: Dialog = { texts, buttons: {} };
    for (const [label, press] of buttons)
      if (label)
        dialog.buttons[label] = () => {
          // Closed before its action runs, so a dialog that the action opens is then the top one.
          open.splice(open.indexOf(dialog), 1);
          press();
        };
    open.push(dialog);
    return dialog;
  };

  const showAlert = (
    config: Record<string, string>,
    _: unknown,
    done: (action: string, id: number) => void,
  ) =>
    show(
      [config.title!, config.message!],
      ON_ANDROID.map((name, index) => [config[name], () => done('buttonClicked', index - 3)]),
    );
  // Each button is an object with its id as the key: { 1: 'Delete' } gives the label 'Delete' and
  // answers with '1'. An empty list gives a single OK that answers with '0'.
  const alertWithArgs = (
    { title, message, buttons }: IPhoneAlert,
    done: (id: string, text: string) => void,
  ) =>
    show(
      [title, message],
      (buttons.length ? buttons : [{ 0: 'OK' }])
        .flatMap((one) => Object.entries(one))
        .map(([id, label]) => [label, () => done(id, '')]),
    );

  /** Android's dialog for a date or a time. It can be confirmed as it stands, and answers without seconds. */
  const createPicker = (confirmed: string) => {
    let dialog: Dialog;
    return {
      open: ({ value, dialogButtons }: AndroidPicker) =>
        new Promise((done) => {
          // 23:59:59.999 becomes 23:59:00.000, whichever button is pressed.
          const answer = (action: string) => () =>
            done({ action, timestamp: new Date(value).setSeconds(0, 0) });
          dialog = show(
            [new Date(value).toLocaleString('en-US')],
            [
              ['OK', answer(confirmed)],
              ['Cancel', answer('dismissedAction')],
              [dialogButtons.neutral.label, answer('neutralButtonAction')],
            ],
          );
        }),
      // Counts as pressing Cancel, so the waiting promise still settles. It does nothing when the
      // picker is closed or was never opened.
      dismiss: () => open.includes(dialog) && dialog.buttons.Cancel!(),
    };
  };

  return {
    show,
    top: () => open.at(-1),
    modules: {
      AlertManager: { alertWithArgs },
      DialogManagerAndroid: { showAlert },
      RNCDatePicker: createPicker('dateSetAction'),
      RNCTimePicker: createPicker('timeSetAction'),
    },
  };
};
