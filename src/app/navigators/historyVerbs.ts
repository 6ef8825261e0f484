/*
 * Wraps a router's state handling so that a reset leading to a sign-in page is refused while
 * someone is signed in. Other actions go on to stackVerbs; a refused one calls skipPage and hands
 * back the same state object, so the stack doesn't move.
 */
import type {
  NavigationAction,
  NavigationState,
  ParamListBase,
  PartialState,
  Router,
  StackNavigationState,
} from '@react-navigation/native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { USER_ID } from '@/data/operations/people/currentUser';
import { skipPage } from '../links/skipPage';
import { stackVerbs } from './stackVerbs';

type State = StackNavigationState<ParamListBase>;

const SIGN_IN = ['SignUp', 'Login', 'LoginModal', 'SignInAgain'];

/**
 * Follows the focused route down through nested states. A partial state may lack an index, and
 * then its last route counts; without a state or routes the answer is false.
 */
const showsSignIn = (state: NavigationState | PartialState<NavigationState> | undefined): boolean => {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return !!route && (SIGN_IN.includes(route.name) || showsSignIn(route.state));
};

/**
 * Reads the cache only, without a request. An absent query or an empty id counts as signed out.
 */
const isSignedIn = () => Boolean(graphqlClient.readQuery({ query: USER_ID })?.me?.id);

/**
 * For the app's outermost stack. A browser's "back" resets it to what showed then; after a sign-in it passes over the
 * pages that led there.
 */
export const historyVerbs = <Action extends NavigationAction>(
  router: Router<State, Action>,
): Pick<Router<State, Action>, 'getStateForAction'> => {
  const verbs = stackVerbs(router);
  return {
    getStateForAction: (state, action, options) => {
      const isPassed =
        action.type === 'RESET' && showsSignIn(action.payload as State | undefined) && isSignedIn();
      if (!isPassed) return verbs.getStateForAction(state, action, options);
      skipPage();
      return state;
    },
  };
};
