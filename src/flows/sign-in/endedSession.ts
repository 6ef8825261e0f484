import { CommonActions, StackActions } from '@react-navigation/native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { isSomebodyElse, isSomebodyShown, readSession } from '@/data/client/session/storedSession';
import { USER_ID } from '@/data/operations/people/currentUser';
import { hasSessionEnded } from '@/data/operations/people/hasSessionEnded';
import { hideLayers } from '@/platform/layers';
import { links } from '@/platform/links';
import { openScreens, startAnew } from '../navigation/modes';
import { navigationRef, navigatorWith, untilNavigation } from '../navigation/navigationRef';
import { forgetSession } from '../sign-out/forgetSession';
import type { SignedInUser } from './postActions';

/** The sign-in over all that is open. */
const PAGE = 'SignInAgain';

const NOTICE = 'You have been signed out. Sign in again to go on where you were.';

/** Whose screens lie beneath that page; unknown when the app started with a session that had ended. */
let interruptedId: string | undefined;

const shownId = () => graphqlClient.readQuery({ query: USER_ID })?.me?.id;

let isEndExpected = false;

/** Runs a task that itself deals with the end of the session: the sign-in doesn't open meanwhile. */
export const expectingEnd = async <Result>(task: () => Promise<Result>) => {
  isEndExpected = true;
  try {
    return await task();
  } finally {
    isEndExpected = false;
  }
};

/** A sign-out on its way blanks the id. */
const isInSession = () =>
  !isEndExpected && navigationRef.isReady() && !navigatorWith(PAGE) && isSomebodyShown() && shownId() !== '';

const leaveIfEnded = async () => {
  const { userToken } = await readSession();
  if (!(await hasSessionEnded()) || !isInSession()) return;
  const stored = await readSession();
  // The question was about a session that another one has followed meanwhile.
  if (stored.userToken !== userToken) return;
  // Somebody else signed in in another tab of the browser: this one starts anew as well.
  if (userToken && isSomebodyElse(stored)) return links.open('fennock://');
  interruptedId = shownId();
  await forgetSession();
  const params = { screen: 'SignIn', params: { modalMode: true, notice: NOTICE } };
  await hideLayers(() => navigationRef.dispatch(CommonActions.navigate(PAGE, params)));
};

let looking: Promise<void> | undefined;

/** Looks whether the session still stands. If it has ended elsewhere, it ends here too, and the sign-in opens. */
export const lookAfterSession = () => {
  if (!looking && isInSession())
    looking = leaveIfEnded().finally(() => {
      looking = undefined;
    });
  return looking;
};

export const isSigningInAgain = () => !!navigatorWith(PAGE);

const closePage = () => {
  const stack = navigatorWith(PAGE);
  const source = stack?.routes.find(({ name }) => name === PAGE)?.key;
  if (stack) navigationRef.dispatch({ ...StackActions.pop(), source, target: stack.key });
};

const isSamePerson = (id: string | undefined) => !!id && (!interruptedId || interruptedId === id);

/** Goes on where the session ended: the same person on their screens, anybody else on their first one. */
export const goOnAfterEnd = (user: SignedInUser | undefined) => {
  if (!isSigningInAgain()) return false;
  if (isSamePerson(user?.id) && !openScreens('SignUp')) closePage();
  else startAnew(user?.hostMode ? 'Host' : 'Guest');
  return true;
};

const leave = async () => {
  const { userToken } = await readSession();
  if (userToken) return;
  await graphqlClient.clearStore();
  startAnew('Guest');
};

let leaving: Promise<void> | undefined;

/** The page closes. Without a new session nothing of the person stays. */
export const leaveEndedSession = () => {
  leaving = leave();
};

/** For a link that opens without a session, as that to a new password. */
export const closeSignInAgain = async () => {
  closePage();
  await leaving;
  return true;
};

/** For a page that takes a session. Tells whether it may open: only the person for whom it was asked may see it. */
export const afterSignInAgain = async () => {
  await looking;
  if (!isSigningInAgain()) return true;
  await untilNavigation(() => !isSigningInAgain());
  await leaving;
  return isSamePerson(shownId());
};
