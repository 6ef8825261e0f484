import type { createDialogs } from './dialogs';
import type { Engine } from './engine';

type Answer = 'granted' | 'denied' | 'never_ask_again';
/** Expo asks one thing after the other, React Native all at once. */
type Asker = 'expo' | 'react';

interface Options {
  engine: Engine;
  dialogs: ReturnType<typeof createDialogs>;
  tellAppState: (state: 'active' | 'background') => void;
}

/** How a phone asks for permissions. Everything was allowed before, until `forget` is called. */
export const createPermissions = ({ engine, dialogs, tellAppState }: Options) => {
  const answers = new Map<string, Answer>();
  let isAllowed: boolean | undefined;
  const known = (name: string) => answers.get(name) ?? (isAllowed === undefined ? 'granted' : undefined);

  /** The person reads the question, and answers. */
  const openDialog = (name: string, done: () => void) => {
    const refusal = engine.os === 'ios' || known(name) === 'denied' ? 'never_ask_again' : 'denied';
    const press = () => {
      answers.set(name, isAllowed ? 'granted' : refusal);
      done();
    };
    const { buttons } = dialogs.show([`Allow ${name}?`], [['answer', press]]);
    engine.later(() => buttons.answer!(), 500);
  };

  let asked: { by: Asker; isLost: boolean } | undefined;
  let isCovered = false;
  const cover = (isNow: boolean) => {
    if (isCovered === isNow) return;
    isCovered = isNow;
    engine.setPaused(isNow);
    tellAppState(isNow ? 'background' : 'active');
  };

  /**
   * Android asks one thing at a time. Who asks meanwhile is answered with nothing, or not at all once the dialog is
   * there, and listens in the place of the first one, whose answer gets lost.
   */
  const ask = (name: string, by: Asker) =>
    new Promise<void>((answer) => {
      if (asked) {
        asked.isLost ||= asked.by !== by;
        if (!isCovered) answer();
        return;
      }
      const question = (asked = { by, isLost: false });
      const finish = () => {
        asked = undefined;
        cover(false);
        if (!question.isLost) answer();
      };
      // The system's activity comes and goes even when it has nothing to ask.
      engine.later(() => {
        if (known(name) === 'granted' || known(name) === 'never_ask_again') return finish();
        cover(true);
        openDialog(name, finish);
      }, 120);
    });

  let last = Promise.resolve();
  const askForExpo = (name: string) => {
    if (engine.os === 'android') return (last = last.then(() => ask(name, 'expo')));
    return new Promise<void>((done) => (known(name) ? done() : openDialog(name, done)));
  };

  return {
    /** From now on the phone asks, and the person allows all or nothing. */
    forget: (allows: boolean) => {
      isAllowed = allows;
    },
    /** What React Native's module answers. */
    requestPermission: async (name: string) => {
      if (known(name) !== 'granted') await ask(name, 'react');
      return known(name) ?? 'denied';
    },
    /** What Expo's modules answer to whoever looks or asks. */
    forExpo: async (name: string, isQuestion: boolean) => {
      if (isQuestion) await askForExpo(name);
      const granted = known(name) === 'granted';
      return {
        granted,
        status: granted ? 'granted' : 'denied',
        canAskAgain: known(name) !== 'never_ask_again',
      };
    },
  };
};
