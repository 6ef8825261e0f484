/*
 * Follows which modals an iPhone would show, and reports one that comes too early. `follow` takes
 * the views as they are now: it first lets go of modals that are no longer asked for, then adds
 * new ones, so a modal without animation can make way for another in the same call. On Android
 * nothing is followed, and only `visible` decides whether a modal is shown.
 */
import type { Engine } from './engine';
import { isModal, type ShownView, textOf } from './view';

const isAsked = (view?: ShownView) => !!view && view.props.visible !== false;

/**
 * 0 stands for the page itself, when no modal is around the view.
 */
const ownerOf = ({ parent }: ShownView): number => {
  if (!parent) return 0;
  return isModal(parent) ? parent.tag : ownerOf(parent);
};

interface Modal {
  /** The modal below it, if any. */
  owner: number;
  text: string;
  isSliding: boolean;
  isLeaving: boolean;
  isHidden: boolean;
}

interface Options {
  engine: Engine;
  emit: (view: ShownView, type: string) => void;
  get: (tag: number) => ShownView | undefined;
}

/** An iPhone shows one modal over a page or over another modal. One that comes before the last has gone never shows. */
export const followModals = ({ engine, emit, get }: Options) => {
  const open = new Map<number, Modal>();

  const follow = (views: ShownView[]) => {
    if (engine.os !== 'ios') return;
    for (const [tag, modal] of open) {
      if (modal.isLeaving || isAsked(get(tag))) continue;
      modal.isLeaving = true;
      const leave = () => {
        // The tag may have been opened again in the meantime; that newer entry must stay.
        if (open.get(tag) === modal) open.delete(tag);
        const view = get(tag);
        if (view) emit(view, 'topDismiss');
      };
      // One that doesn't slide makes way at once.
      if (!modal.isSliding) open.delete(tag);
      engine.later(leave, modal.isSliding ? 500 : 0);
    }
    for (const view of views) {
      if (!isModal(view) || !isAsked(view) || open.get(view.tag)?.isLeaving === false) continue;
      const owner = ownerOf(view);
      const text = textOf(view).slice(0, 80);
      const other = [...open.values()].find((one) => one.owner === owner && !one.isHidden);
      if (other) engine.fault(`"${text}" never shows on an iPhone: "${other.text}" is still there`);
      const isSliding = !other && /slide|fade/.test(view.props.animationType);
      open.set(view.tag, { owner, text, isSliding, isLeaving: false, isHidden: !!other });
    }
  };

  return {
    follow,
    isShown: (view: ShownView) => isModal(view) && isAsked(view) && !open.get(view.tag)?.isHidden,
  };
};
