import {
  type NavigationState,
  type ParamListBase,
  type PartialState,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
} from '@react-navigation/native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { USER_ID } from '@/data/operations/people/currentUser';
import type { RootParams } from '../routes/root';
import { skipPage } from '../links/skipPage';
import { type PlainNavigator, plainNavigator } from './plainNavigator';
import { holdsFinished, stackVerbs } from './stackVerbs';

type State = StackNavigationState<ParamListBase>;

const SIGN_IN = ['SignUp', 'Login', 'LoginModal', 'SignInAgain'];

const showsSignIn = (state: NavigationState | PartialState<NavigationState> | undefined): boolean => {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return !!route && (SIGN_IN.includes(route.name) || showsSignIn(route.state));
};

const isSignedIn = () => Boolean(graphqlClient.readQuery({ query: USER_ID })?.me?.id);

const sessionOf = ({ routes }: State) => (routes[0]?.params as RootParams['AppNavBarStack'])?.session;

const createRouter = (options: StackRouterOptions): ReturnType<typeof StackRouter> => {
  const router = StackRouter(options);
  const verbs = stackVerbs(router);
  return {
    ...router,
    getStateForAction: (state, action, config) => {
      const page = action.type === 'RESET' && (action.payload as State | undefined);
      // A page that was open has the key of this stack, and one that a link leads to has none.
      const isPassed =
        page &&
        ((showsSignIn(page) && isSignedIn()) ||
          (page.key === state.key && (holdsFinished(page) || sessionOf(page) !== sessionOf(state))));
      if (!isPassed) return verbs.getStateForAction(state, action, config);
      skipPage();
      return state;
    },
  };
};

/**
 * The app's outermost stack, of a single route. A browser's "back" and "forward" reset it to what showed then. They pass
 * over pages whose work is done, those that led to a sign-in, and after a sign-out all that came before.
 */
export const { Navigator: Root, Screen: RootScreen }: PlainNavigator<keyof RootParams> =
  plainNavigator(createRouter);
