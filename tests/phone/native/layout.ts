/*
 * Works out where the app's views stand, by handing their styles to the Yoga engine. Loading it
 * builds one table from style property to setter. The function it returns then makes a Yoga node
 * for each view it lays out, sets the styles, computes the whole screen at once and reads the
 * frames back. Texts and inputs get no child nodes and are measured by a rule instead. A style
 * that can't be set is reported through `fault`, and the rest of the layout goes on. Nodes live
 * for one call, while the table and the config are shared between calls.
 */
import type { Node } from 'yoga-layout';
import { type Frame, isModal, textOf, type View } from './view';

export const SCREEN = { width: 411, height: 866 };

type Setters = Record<string, (node: Node, value: string | number) => void>;

const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/**
 * Calls a setter by its name: 'Gap' becomes `setGap`. An unknown name throws.
 */
const call = (node: Node, method: string, ...values: unknown[]) =>
  (node as unknown as Record<string, (...all: unknown[]) => void>)[`set${method}`]!(...values);

/**
 * The view's own size, or else the first one found among its children, depth first.
 */
const fontSize = ({ props, children }: View): number | undefined =>
  props.fontSize ?? children.map(fontSize).find(Boolean);

/** The phones' own layout engine. */
export const loadLayout = async (fault: (text: string) => void) => {
  const yoga = await import('yoga-layout');
  const { Align, Edge, Gutter, MeasureMode, Overflow, PositionType } = yoga;

  const setters: Setters = {
    rowGap: (node, value) => call(node, 'Gap', Gutter.Row, value),
    columnGap: (node, value) => call(node, 'Gap', Gutter.Column, value),
    gap: (node, value) => call(node, 'Gap', Gutter.All, value),
    inset: (node, value) => call(node, 'Position', Edge.All, value),
  };
  const words = {
    alignContent: Align,
    alignItems: Align,
    alignSelf: Align,
    display: yoga.Display,
    flexDirection: yoga.FlexDirection,
    flexWrap: yoga.Wrap,
    justifyContent: yoga.Justify,
    overflow: Overflow,
    position: PositionType,
  };
  for (const [property, list] of Object.entries(words))
    setters[property] = (node, value) => {
      // 'space-between' loses its hyphen and matches `SpaceBetween` in lower case.
      const word = Object.entries(list).find(
        ([name]) => name.toLowerCase() === String(value).replaceAll('-', ''),
      );
      if (!word) throw new Error(`no such ${property}`);
      call(node, property === 'position' ? 'PositionType' : capital(property), word[1]);
    };
  for (const size of ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'flexBasis'])
    setters[size] = (node, value) => value !== 'auto' && call(node, capital(size), value);
  for (const factor of ['flex', 'flexGrow', 'flexShrink', 'aspectRatio'])
    setters[factor] = (node, value) => call(node, capital(factor), Number(value));
  for (const edge of ['', 'Left', 'Right', 'Top', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical']) {
    const at = Edge[(edge || 'All') as keyof typeof Edge];
    setters[`padding${edge}`] = (node, value) => call(node, 'Padding', at, value);
    setters[`margin${edge}`] = (node, value) => call(node, 'Margin', at, value);
    setters[`border${edge}Width`] = (node, value) => call(node, 'Border', at, value);
    // Leaves out Horizontal and Vertical, which have no position style of their own; 'Left'
    // becomes `left`.
    if (edge && !edge.endsWith('al'))
      setters[edge.toLowerCase()] = (node, value) => call(node, 'Position', at, value);
  }

  const measureText = (view: View) => (width: number, mode: number) => {
    const size = fontSize(view) ?? 14;
    // Letters count as half the font size wide. 100 letters at size 14 need 700; in a room of 411
    // that makes 2 lines, 411 wide and 2 × 16.8 = 33.6 high.
    const natural = textOf(view).length * size * 0.5;
    const room = mode === MeasureMode.Undefined ? Infinity : width;
    const lines = Math.min(
      view.props.numberOfLines || Infinity,
      Math.max(1, Math.ceil(natural / (room || 1))),
    );
    return {
      width: mode === MeasureMode.Exactly ? width : Math.min(room, natural),
      height: lines * (view.props.lineHeight ?? size * 1.2),
    };
  };

  // React Native keeps how its layout has always been: a row as wide as its content still lets a text fill the width.
  const config = yoga.default.Config.create();
  config.setErrata(yoga.Errata.All);

  /** Where the views stand on the screen, each in the one around it. */
  return (views: View[]) => {
    const nodes = new Map<View, Node>();
    const add = (view: View) => {
      const node = yoga.default.Node.create(config);
      nodes.set(view, node);
      for (const [property, value] of Object.entries(view.props)) {
        try {
          // Props without a setter, such as colors, are no matter of layout and are skipped.
          setters[property]?.(node, value);
        } catch (error) {
          fault(`${view.name} can't have ${property} "${value}": ${String(error)}`);
        }
      }
      if (view.name === 'RCTText') node.setMeasureFunc(measureText(view));
      else if (view.name.includes('TextInput')) node.setMeasureFunc((width) => ({ width, height: 24 }));
      else view.children.forEach((child, index) => node.insertChild(add(child), index));
      // What is scrolled may be larger than its view.
      if (view.name.includes('ScrollView')) node.setOverflow(Overflow.Scroll);
      // Set after the styles, so that a modal has the size of the screen and takes no room among
      // its siblings, whatever its own styles say.
      if (isModal(view)) {
        node.setPositionType(PositionType.Absolute);
        node.setWidth(SCREEN.width);
        node.setHeight(SCREEN.height);
      }
      return node;
    };
    const root = yoga.default.Node.create(config);
    views.forEach((view, index) => root.insertChild(add(view), index));
    root.setWidth(SCREEN.width);
    root.setHeight(SCREEN.height);
    root.calculateLayout(SCREEN.width, SCREEN.height);
    const frames = new Map<View, Frame>();
    for (const [view, node] of nodes) {
      const { left: x, top: y, width, height } = node.getComputedLayout();
      frames.set(view, { x, y, width, height });
    }
    // Yoga's memory isn't collected like JavaScript's, so the tree is freed by hand, after the
    // frames were read.
    root.freeRecursive();
    return frames;
  };
};
