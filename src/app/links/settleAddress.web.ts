import { getInitialURL } from './linking';
import { getPathFromState, getStateFromPath } from './linkState';

/** In a browser the navigation goes by the page's address, so the link is settled there before it starts. */
export const settleAddress = async () => {
  const url = await getInitialURL();
  const state = getStateFromPath(url?.replace('fennock://', '') ?? '');
  window.history.replaceState(window.history.state, '', state ? getPathFromState(state) : '/');
};
