import type { App } from './app';
import { isModal, type ShownView } from './view';

const isDetached = ({ name, props }: ShownView) => name === 'RNSScreen' && props.activityState === 0;

const isHidden = (view: ShownView) =>
  isDetached(view) ||
  view.props.display === 'none' ||
  // A finger still reaches buttons that are kept from screen readers.
  (view.props.importantForAccessibility === 'no-hide-descendants' && !view.props.accessible) ||
  view.props.accessibilityElementsHidden === true ||
  // A screen that others lie over.
  (view.name === 'RNSScreen' && view.props.pointerEvents === 'none');

/** The views around it, the nearest first. */
export const around = ({ parent }: ShownView): ShownView[] => (parent ? [parent, ...around(parent)] : []);

/** The uppermost modal. On an iPhone it stays when the page that it belongs to is left. */
export const topModal = ({ engine, views }: App) =>
  views
    .all()
    .findLast((view) => views.isShownModal(view) && (engine.os === 'ios' || !around(view).some(isDetached)));

/** What a finger reaches, from the back to the front. */
export const reachable = (app: App) => {
  const modal = topModal(app);
  return app.views.all().filter((view) => {
    const path = [view, ...around(view)];
    const end = modal ? path.indexOf(modal) : path.length;
    return end >= 0 && !path.slice(0, end).some((one) => isModal(one) || isHidden(one));
  });
};
