/*
 * Answers the GraphQL fields that concern people: who is asking, signing up, profile changes,
 * devices, reports and surveys. Query and Mutation resolvers ignore their parent and work on the
 * marketplace in the context, while those that act for the asker take that person from `signedIn`.
 * Changes are written straight into the person's record, so a later request sees them at once. The
 * User resolvers then compute fields that the record doesn't hold in that form, such as initials
 * or the people behind a list of ids.
 */
import { type Context, signedIn } from '../context';
import { find, RefusedError } from '../refusal';
import { closeAccount, personOfProvider, signUp } from './accounts';
import { blockUser, unblockUser } from './blocks';
import { createCareRequest } from './careRequests';
import { communityPosts } from './communityPosts';
import { sendConfirmation } from './confirmations';
import { hostVerification } from './identity';
import { type ProfileChanges, updateProfile } from './profile';
import type { PersonRecord, SurveyAnswers } from './records';
import { sessionToken } from './session';

/** The reply to a sign-in: the person with a new session. */
const withSession = (person: PersonRecord) => ({ ...person, token: sessionToken(person) });

/** What testers type to see which servers the app can talk to. */
const TESTER_CODE = '2580';

/** Marks that a page or a list was seen; nothing here evaluates it. */
const noted = () => true;

export const peopleResolvers = {
  Query: {
    me: (_: unknown, __: unknown, { viewer }: Context) => viewer,

    user: (_: unknown, { id }: { id: string }, { marketplace }: Context) =>
      find(marketplace.people, id, 'User'),

    // The result follows the order of the marketplace's people, not that of the ids. An unknown id
    // is left out and a repeated one gives its person once.
    users: (_: unknown, { ids }: { ids: string[] }, { marketplace }: Context) =>
      marketplace.people.filter((person) => ids.map(String).includes(person.id)),

    verifyEmail: (_: unknown, __: unknown, context: Context) =>
      sendConfirmation(context.marketplace, signedIn(context), 'confirmation_token'),

    verifyPhoneNumber: (_: unknown, __: unknown, context: Context) =>
      sendConfirmation(context.marketplace, signedIn(context), 'sms_confirmation_token'),

    hostVerification,

    apiKeys: () => ({ google: '', stripePublic: 'pk_test_fennock' }),

    endpoints: (_: unknown, { secret }: { secret: string }, { marketplace }: Context) => {
      if (secret !== TESTER_CODE) throw new RefusedError('Wrong secret');
      return [marketplace.address];
    },

    /** One for each test asked; a test that doesn't run has no chance. */
    probabilities: (
      _: unknown,
      { tests }: { tests?: string[] | null },
      { marketplace: { probabilities } }: Context,
    ) =>
      tests?.map(
        (name) => probabilities.find(({ test }) => test === name) ?? { test: name, probability: 0 },
      ) ?? probabilities,

    // Each call draws a new nonce and so gives another token. Earlier ones keep working, since a
    // session is checked by computing its signature again and not by looking it up.
    messageToken: (_: unknown, __: unknown, context: Context) => sessionToken(signedIn(context)),
  },

  Mutation: {
    signUp: (
      _: unknown,
      account: Pick<PersonRecord, 'email' | 'firstname' | 'lastname' | 'password'> & {
        uuid?: string | null;
        phoneNumber?: string | null;
      },
      { marketplace }: Context,
    ) => {
      const { email, firstname, lastname, password, uuid, phoneNumber } = account;
      // Without a uuid the key is left out altogether instead of being handed on as null.
      const person = signUp(marketplace, { email, firstname, lastname, password, ...(uuid && { uuid }) });
      sendConfirmation(marketplace, person, 'confirmation_token');
      // The number takes the same way as a later change: it is kept as unconfirmed and a
      // confirmation is sent for it. This needs the finished person, hence the order.
      if (phoneNumber) updateProfile(marketplace, person, { phoneNumber });
      return withSession(person);
    },

    userFromOmniauth: (
      _: unknown,
      account: { identityToken: string; code?: string | null; name?: string | null; uuid?: string | null },
      { marketplace }: Context,
    ) => {
      const { identityToken, code, name, uuid } = account;
      // A real identity token is signed and names the address; here its text tells one person from another.
      const email = `${code || identityToken}@apple.example`;
      return withSession(personOfProvider(marketplace, { email, name, uuid }));
    },

    // The id is split off because `updateProfile` assigns what remains onto the record.
    updateUser: (_: unknown, { id, ...changes }: ProfileChanges & { id: string }, context: Context) => {
      const viewer = signedIn(context);
      if (String(id) !== viewer.id) throw new RefusedError('You can only change your own profile.');
      return updateProfile(context.marketplace, viewer, changes);
    },

    deleteUser: (_: unknown, __: unknown, context: Context) => {
      const viewer = signedIn(context);
      closeAccount(context.marketplace, viewer);
      return viewer;
    },

    addToken: (_: unknown, { platform, token }: { platform: string; token: string }, context: Context) => {
      const { marketplace } = context;
      const viewer = signedIn(context);
      // A device belongs to whoever signed in on it last.
      for (const person of marketplace.people) {
        // This also clears the viewer's own entry, so registering the same token twice leaves one
        // device, with a new id and enabled again.
        person.deviceTokens = person.deviceTokens.filter((device) => device.token !== token);
      }
      const device = { id: marketplace.newId(), platform, token, enabled: true };
      viewer.deviceTokens.push(device);
      return device;
    },

    disableToken: (_: unknown, { token }: { token: string }, context: Context) => {
      const device = signedIn(context).deviceTokens.find((candidate) => candidate.token === token);
      // The device stays in the list, only switched off. A token that isn't among the viewer's
      // devices gives undefined and changes nothing.
      return device && Object.assign(device, { enabled: false });
    },

    blockUser,
    unblockUser,

    createReport: (
      _: unknown,
      { id, reason, type }: { id: string; reason: string; type: string },
      context: Context,
    ) => {
      const { marketplace } = context;
      // Only the type 'spot' searches the spots; any other type searches the people. The subject's
      // id is all that the report needs from either.
      const subject = find<{ id: string }>(
        type === 'spot' ? marketplace.spots : marketplace.people,
        id,
        type,
      );
      const report = { id: marketplace.newId(), type, subjectId: subject.id, reason };
      signedIn(context).reports.push(report);
      return report;
    },

    createCareRequest,

    updateFennockSurvey: (
      _: unknown,
      { isSubmitted, ...answers }: SurveyAnswers & { isSubmitted?: boolean | null },
      context: Context,
    ) => {
      const viewer = signedIn(context);
      const now = context.marketplace.now().toISOString();
      // Later spreads win, so the order matters. The first three values serve only a first draft;
      // a stored one keeps its id and creation time. Answers that were not sent keep their old
      // text, while null replaces it. Submitting sets the time, and a later call without
      // `isSubmitted` leaves that time alone.
      viewer.fennockSurveys = {
        id: context.marketplace.newId(),
        createdAt: now,
        submittedAt: null,
        ...viewer.fennockSurveys,
        ...answers,
        ...(isSubmitted && { submittedAt: now }),
      };
      return viewer.fennockSurveys;
    },

    // The whole address is put in lower case, the uuid and the type included: without a type it
    // ends in ?as=guest.
    getInviteUrl: (_: unknown, { inviteType }: { inviteType?: string | null }, context: Context) =>
      `${context.marketplace.site}/join/${signedIn(context).uuid}?as=${inviteType ?? 'GUEST'}`.toLowerCase(),

    trackEvent: noted,
    showSpots: noted,
    viewBookedHomePage: noted,
    viewCheckoutPage: noted,
    viewCalendarList: noted,
    viewCheckoutByNewGuestPage: noted,
    viewBasicOptionMobile: noted,
    viewBestValueMobile: noted,
    viewKestrowMobile: noted,
    viewCreditOnlyMobileV2: noted,
    viewFortyCreditMaxMobile: noted,
    viewMoveBillingMobile: noted,
    viewPlaymatesMobile: noted,
  },

  User: {
    lastInitial: (person: PersonRecord) => person.lastname.charAt(0),
    nameAndInitial: ({ firstname, lastname }: PersonRecord) =>
      lastname ? `${firstname} ${lastname.charAt(0)}.` : firstname,
    // False as long as a new address waits, even though the present one was confirmed before.
    emailVerified: ({ emailVerified, unconfirmedEmail }: PersonRecord) => emailVerified && !unconfirmedEmail,
    avatarAws: (person: PersonRecord) => person.avatar,
    stateShort: (person: PersonRecord) => person.state,
    // The record holds only ids; people are returned in the marketplace's order, and an id without
    // a person is skipped.
    blockedUsers: ({ blockedUserIds }: PersonRecord, _: unknown, { marketplace }: Context) =>
      marketplace.people.filter(({ id }) => blockedUserIds.includes(id)),
    mentees: ({ menteeIds }: PersonRecord, _: unknown, { marketplace }: Context) =>
      marketplace.people.filter(({ id }) => menteeIds.includes(id)),
    // Mentors are stored nowhere: they are the people who list this one as a mentee. In the
    // sample, person 2 lists 7 and 8, so the mentors of 7 are found to be person 2.
    mentors: (person: PersonRecord, _: unknown, { marketplace }: Context) =>
      marketplace.people.filter(({ menteeIds }) => menteeIds.includes(person.id)),
    menteeSpots: ({ menteeIds }: PersonRecord, _: unknown, { marketplace }: Context) =>
      marketplace.spots.filter(({ hostId }) => menteeIds.includes(hostId)),
    communities: communityPosts,
  },
};
