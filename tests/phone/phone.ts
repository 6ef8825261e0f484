import { setTimeout as pause } from 'node:timers/promises';
import { createDisk } from './native/answers';
import { startApp, type App } from './native/app';
import type { Dialog } from './native/dialogs';
import type { Os } from './native/engine';
import { around, reachable, topModal } from './native/reach';
import { type Frame, type ShownView, textOf } from './native/view';

/** A text, a name for screen readers, a placeholder or a test id. */
type Wanted = string | RegExp;

/** So long no press counts after a change of what stands under the finger. */
const FIRST_WAIT = 1100;

const matches = (wanted: Wanted) => (text?: string) =>
  !!text && (typeof wanted === 'string' ? text === wanted : wanted.test(text));

const isScrolled = ({ name }: ShownView) => name.includes('ScrollView');

/** A phone in somebody's hand. */
export class Phone {
  private app!: App;
  private disk = createDisk();
  /** What the app has thrown or called wrongly. */
  faults: string[] = [];

  constructor(
    private os: Os,
    server: string,
  ) {
    // Where the app looks for the address of another server.
    this.disk.fast.set('url', server);
  }

  /** Starts the app, also once more: it then finds what it has left on the phone. */
  async start(link: string | null = null) {
    this.app?.engine.stop();
    this.app = await startApp({ os: this.os, disk: this.disk, faults: this.faults, link });
  }

  stop() {
    this.app.engine.stop();
  }

  /** The texts that can be read: those of the phone's own dialog, else of the uppermost sheet or page. */
  texts() {
    return (
      this.app.dialogs.top()?.texts ??
      reachable(this.app)
        .filter(({ name, parent }) => name === 'RCTText' && parent?.name !== 'RCTText')
        .map(textOf)
        .filter(Boolean)
    );
  }

  private find(wanted: Wanted) {
    return reachable(this.app).findLast((view) => {
      const { accessibilityLabel, placeholder, testID } = view.props;
      const text = view.name === 'RCTText' ? textOf(view) : undefined;
      return [accessibilityLabel, text, placeholder, testID].some(matches(wanted));
    });
  }

  /** Looks at the phone's own dialog, if there is one, or else at the app, until it is there. */
  private async until<Found>(wanted: Wanted, inDialog: (dialog: Dialog) => Found) {
    for (const end = Date.now() + 10_000; Date.now() < end; await pause(50)) {
      const dialog = this.app.dialogs.top();
      const found = dialog ? inDialog(dialog) : this.find(wanted);
      if (found) return found;
    }
    throw new Error(`Not on the screen: ${wanted}. There is: ${this.texts().join(' | ')}`);
  }

  /** Waits until it is on the screen. */
  async see(wanted: Wanted) {
    await this.until(wanted, ({ texts, buttons }) =>
      [...texts, ...Object.keys(buttons)].some(matches(wanted)),
    );
  }

  /** Presses it, also in the phone's own dialog. */
  async press(wanted: Wanted) {
    await this.see(wanted);
    await pause(FIRST_WAIT);
    const found = await this.until(
      wanted,
      ({ buttons }) => Object.entries(buttons).find(([label]) => matches(wanted)(label))?.[1],
    );
    if (typeof found === 'function') found();
    else await this.touch(found!);
  }

  /** Moves a finger up from there, as soon as it can be seen. Tells whether the list around it scrolls. */
  async flick(wanted: Wanted) {
    const view = await this.until(wanted, () => undefined);
    const taker = await this.touch(view!, [-10, -40, -80]);
    const list = around(view!).find(isScrolled);
    // Native lists below a view that holds the touch stand still.
    return !!list && !around(list).some(({ tag }) => tag === taker?.tag);
  }

  /**
   * Scrolls the list around one view to its end, which holds the other one. Tells by how much its content got shorter
   * at most, and how many parts in view were empty.
   */
  async scrollToEnd(from: Wanted, last: Wanted) {
    const view = await this.until(from, () => undefined);
    const { tag } = around(view!).find(isScrolled)!;
    let [length, lost, gaps] = [0, 0, 0];
    for (let [y, isEnd] = [0, false]; !isEnd; y += 400) {
      const list = this.app.views.all().find((one) => one.tag === tag)!;
      const { frame, children } = list.children.at(-1)!;
      const { height } = list.frame;
      lost = Math.max(lost, length - frame.height);
      length = frame.height;
      isEnd = y + height >= length && !!this.find(last);
      y = Math.min(y, length - height);
      const inView = (part: Frame) => Math.min(part.y + part.height, y + height) - Math.max(part.y, y);
      gaps += children.filter((part) => !part.children.length && inView(part.frame) > 0).length;
      const place = { contentOffset: { x: 0, y }, contentSize: frame, layoutMeasurement: list.frame };
      this.app.views.emit(list, 'topScroll', place);
      this.app.views.emit(list, 'topMomentumScrollEnd', place);
      await pause(100);
    }
    return { lost, gaps };
  }

  async type(wanted: Wanted, text: string) {
    const field = await this.until(wanted, () => undefined);
    const send = (type: string, payload: object) => this.app.views.emit(field!, type, payload);
    send('topFocus', { text: '' });
    send('topChange', { text, eventCount: 1 });
    await pause(30);
    send('topEndEditing', { text });
    send('topBlur', { text });
    await pause(30);
  }

  /** Puts a finger there, moves it up or down, and says which native view held it for React. */
  private async touch(view: ShownView, moves: number[] = []) {
    const { frame, tag } = view;
    const [pageX, top] = [view.x + frame.width / 2, view.y + frame.height / 2];
    const send = (type: string, pageY: number) => {
      const place = { pageX, pageY, locationX: pageX - view.x, locationY: pageY - view.y };
      const finger = { ...place, identifier: 0, target: tag, timestamp: performance.now() };
      const touches = type === 'topTouchEnd' ? [] : [finger];
      this.app.views.emit(view, type, { ...finger, touches, changedTouches: [finger] });
    };
    send('topTouchStart', top);
    for (const move of moves) {
      await pause(16);
      send('topTouchMove', top + move);
    }
    const taker = this.app.views.touchTaker();
    await pause(60);
    send('topTouchEnd', top);
    await pause(30);
    return taker;
  }

  /** Taps a link to the app elsewhere. */
  openLink(url: string) {
    this.app.emit('url', { url });
  }

  /** Taps a push message, with what the server has sent along. */
  tapMessage(data: Record<string, string>) {
    this.app.emit('rnfb_messaging_notification_opened', { messageId: '1', data });
  }

  /** Presses Android's button. It tells the uppermost modal, and only without one the app's own listeners. */
  back() {
    const modal = topModal(this.app);
    if (modal) this.app.views.emit(modal, 'topRequestClose');
    else this.app.emit('hardwareBackPress');
  }

  /** From now on the phone asks for permissions, and gets this answer. Until then everything was allowed before. */
  askForPermissions(answer: 'allowed' | 'refused') {
    this.app.permissions.forget(answer === 'allowed');
  }
}
