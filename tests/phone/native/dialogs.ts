/** A dialog of the phone itself, which lies over the app. */
export interface Dialog {
  texts: string[];
  buttons: Record<string, () => void>;
}

const ON_ANDROID = ['buttonNeutral', 'buttonNegative', 'buttonPositive'];

interface IPhoneAlert {
  title: string;
  message: string;
  /** By their numbers. */
  buttons: Record<string, string>[];
}

/** The phone's own dialogs, and the native modules that open them. */
export const createDialogs = () => {
  const open: Dialog[] = [];
  const show = (texts: string[], buttons: [label: string, press: () => void][]) => {
    const dialog: Dialog = { texts, buttons: {} };
    for (const [label, press] of buttons)
      dialog.buttons[label] = () => {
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
      ON_ANDROID.flatMap((name, index) =>
        config[name] ? [[config[name], () => done('buttonClicked', index - 3)]] : [],
      ),
    );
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

  return {
    show,
    top: () => open.at(-1),
    modules: { AlertManager: { alertWithArgs }, DialogManagerAndroid: { showAlert } },
  };
};
