/*
 * Acts as the native side of React's renderer. React builds views through manager, and
 * completeRoot hands the finished tree to show, which lays it out and replaces the map of shown
 * views. Events go back through emit to the handler that React has registered, so that
 * registration must come before the first event. Views are found again by tag, because a changed
 * view is a new object.
 */
import type { Engine } from './engine';
import type { loadLayout } from './layout';
import { followModals } from './modals';
import { type Props, type ShownView, textOf, type View } from './view';

type Dispatch = (handle: unknown, type: string, payload: object) => void;

const PRIORITIES = { default: 0, discrete: 1, continuous: 2, idle: 3 };
/**
 * A missing parent counts as no text, so loose text at the root is reported as well.
 */
const isText = (view?: View) => !!view && /^RCT(Virtual|Raw)?Text$/.test(view.name);

interface Options {
  engine: Engine;
  layOut: Awaited<ReturnType<typeof loadLayout>>;
  checkProps: (view: string, props: Props) => void;
}

/** The phone's renderer: the tree of native views that React asks for. */
export const createViews = ({ engine, layOut, checkProps }: Options) => {
  let dispatch: Dispatch;
  let priority = PRIORITIES.default;
  let touchTaker: View | undefined;
  let shown = new Map<number, ShownView>();
  const { fault, later } = engine;

  // React asks for the priority through unstable_getCurrentEventPriority while it handles an
  // event, so it is set before the dispatch and put back after it. The target comes last and wins
  // over one in the payload.
  const emit = ({ tag, handle }: View, type: string, payload: object = {}, urgency = PRIORITIES.discrete) => {
    priority = urgency;
    engine.guard(() => dispatch(handle, type, { ...payload, target: tag }));
    priority = PRIORITIES.default;
  };

  const modals = followModals({ engine, emit, get: (tag) => shown.get(tag) });

  const show = (roots: View[]) => {
    // The previous map is kept to compare the frames below.
    const last = shown;
    const frames = layOut(roots);
    shown = new Map();
    const place = (view: View, parent?: ShownView): ShownView => {
      // A view for which the layout gives no frame takes no room, at its parent's corner.
      const frame = frames.get(view) ?? { x: 0, y: 0, width: 0, height: 0 };
      // Frames are relative to the parent: a child at x 10 in a parent at 30 on the screen gets
      // 40.
      const [x, y] = [(parent?.x ?? 0) + frame.x, (parent?.y ?? 0) + frame.y];
      const placed: ShownView = { ...view, parent, frame, x, y, children: [] };
      // A parent enters the map before its children, and siblings in their order. Searches for the
      // uppermost view rely on this order from back to front.
      shown.set(view.tag, placed);
      if (isText(view) && view.name !== 'RCTText' && !isText(parent))
        fault(`"${textOf(view)}" stands outside of a text, in ${parent?.name}`);
      placed.children = view.children.map((child) => place(child, placed));
      return placed;
    };
    roots.forEach((view) => place(view));
    modals.follow([...shown.values()]);
    for (const view of shown.values()) {
      const before = last.get(view.tag)?.frame;
      // A view that is new has no earlier frame and so reports its layout too. One that only moves
      // along with its parent keeps its frame and reports nothing. It may be gone by the time the
      // event is due, hence the second look at the map.
      if (view.props.onLayout && JSON.stringify(before) !== JSON.stringify(view.frame))
        later(
          () => shown.has(view.tag) && emit(view, 'topLayout', { layout: view.frame }, PRIORITIES.default),
        );
    }
  };

  const withProps = (view: View, changes: Props | null, children: View[]): View => {
    checkProps(view.name, changes ?? {});
    // Null takes a property away: a view with testID a that gets testID null ends up without one.
    const props = Object.entries({ ...view.props, ...changes }).filter(([, value]) => value != null);
    return { ...view, props: Object.fromEntries(props), children };
  };
  // React may still hold an older copy of a view; the tag leads to the one now on the screen.
  const onScreen = ({ tag }: View) => shown.get(tag);

  /** What React calls to draw. */
  const manager = {
    createNode: (tag: number, name: string, _root: number, props: Props, handle: unknown) =>
      withProps({ tag, name, props: {}, children: [], handle }, props, []),
    // The list is copied because appendChild pushes into it, which would otherwise change the list
    // that was passed in.
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => ({ ...view, children: [...children] }),
    cloneNodeWithNewProps: (view: View, props: Props) => withProps(view, props, [...view.children]),
    // With two arguments the children come first; with one it holds the properties, and the copy
    // starts without children.
    cloneNodeWithNewChildrenAndProps: (view: View, ...rest: [Props] | [View[], Props]) =>
      rest.length === 2 ? withProps(view, rest[1], [...rest[0]]) : withProps(view, rest[0], []),
    createChildSet: () => [],
    appendChild: (parent: View, child: View) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (_root: number, views: View[]) => show(views),
    registerEventHandler: (handler: Dispatch) => {
      dispatch = handler;
    },
    dispatchCommand: (view: View, command: string) => {
      const found = onScreen(view);
      if (found && command === 'focus') later(() => emit(found, 'topFocus', { text: '' }));
      if (found && command === 'blur') later(() => emit(found, 'topBlur', { text: '' }));
    },
    // Any release clears the holder, whichever view it names.
    setIsJSResponder: (view: View, isResponder: boolean) => {
      // One without a box of its own is no native view.
      touchTaker = isResponder && view.props.display !== 'contents' ? view : undefined;
    },
    unstable_DefaultEventPriority: PRIORITIES.default,
    unstable_DiscreteEventPriority: PRIORITIES.discrete,
    unstable_ContinuousEventPriority: PRIORITIES.continuous,
    unstable_IdleEventPriority: PRIORITIES.idle,
    unstable_getCurrentEventPriority: () => priority,
  };

  /** What React's references to views call. */
  const dom = {
    getParentNode: (view: View) => onScreen(view)?.parent?.handle,
    getChildNodes: (view: View) => onScreen(view)?.children.map(({ handle }) => handle) ?? [],
    getOffset: (view: View) => {
      const found = onScreen(view);
      // The distance from the top comes before the one from the left.
      return [found?.parent?.handle, found?.frame.y ?? 0, found?.frame.x ?? 0];
    },
    getBoundingClientRect: (view: View) => {
      const { x, y, frame } = onScreen(view) ?? {};
      return [x ?? 0, y ?? 0, frame?.width ?? 0, frame?.height ?? 0];
    },
    getTagName: ({ name }: View) => `RN:${name.replace(/^RCT/, '')}`,
    linkRootNode: () => undefined,
    setNativeProps: () => undefined,
    measure: (view: View, done: (...sizes: number[]) => void) => {
      const found = onScreen(view);
      // For a view that is not on the screen the callback is not called at all, unlike
      // getBoundingClientRect, which answers with zeros.
      if (!found) return;
      const { frame, x, y } = found;
      later(() => done(frame.x, frame.y, frame.width, frame.height, x, y));
    },
    measureInWindow: (view: View, done: (...sizes: number[]) => void) => {
      const found = onScreen(view);
      if (found) later(() => done(found.x, found.y, found.frame.width, found.frame.height));
    },
  };

  return {
    manager,
    dom,
    emit,
    all: () => [...shown.values()],
    /** The native view that holds the touch for React. */
    touchTaker: () => touchTaker,
    isShownModal: modals.isShown,
  };
};
