/*
 * Holds the queries and mutations of the signed-in user, and the hooks through which screens read
 * and change that user. `useUpdateUser` sends a change, lets `keepSent` work on the cache when the
 * reply is there, and has GET_USER read again, since the reply covers only part of the fields.
 * When an answer is lost, `isUpdated` reads the user anew through `tellsUser` and compares the
 * result with what was sent. `tellsUser` takes the comparison as a parameter, so other mutations
 * that change the user can bring their own.
 */
import { isAsSent } from '@/data/client/lostAnswers';
import { readNow } from '@/data/client/readNow';
import { keepSent } from '@/data/client/updateField';
import { useSharedQuery } from '@/data/client/useSharedQuery';
import { useTracedMutation } from '@/data/client/useTracedMutation';
import { graphql, type ResultOf, type VariablesOf } from '@/data/schema/graphql';

// The reply of UPDATE_USER overwrites the cached current user, so every field it returns is read here too.
export const GET_USER = graphql(`
  query GetUser {
    me {
      id firstname lastname lastInitial nameAndInitial email unconfirmedEmail emailVerified
      phoneNumber unconfirmedPhoneNumber phoneNumberVerified stripeVerified avatar about aboutHost
      city stateShort createdAt birthAt gender race instagramUsername vaccinated firstHear tester
      hostMode tosAgree rulesAccepted hostRulesAccepted playmatesRules bookingReminders
      disableReminders visitVideoPrompt checkoutHelpModalOpened bannerStatuses testGroups changeRate
      activeRoamcard hasRoamcardTrial hasCanceledRoamcard hasCanceledRoamcardTrial
      memberships { active roamcardType status endsAt }
      credits { available total inviteTotal roamcarded }
      firstReservationAt
      reservations { id }
      lastDogsCount pendingReviewsCount
      dogs {
        id name breeds reactiveComment energyLevel
        photos { id image }
      }
      cards { brand default expMonth expYear id last4 name type }
      spotAlert { active dogsAllowed enclosureType id minimumSize radius from }
      fennockSurveys { submittedAt disappointmentLevel }
      blockedUsers { id }
      deviceTokens { enabled id platform token }
      spots {
        id title thumbPhoto live publishedAt updatedAt city state stateShort distanceFrom price
        reviewsCount rating
      }
      rating reviewsCount newReviewsCount totalEarnings payoutAccountId payoutEnabled
      googleCalendarEmail hostMentor hostMentorsMessageText
      mentors { id }
      mentees { id avatar nameAndInitial }
      menteeSpots {
        id
        host { id }
      }
      hostWelcomeMessageBanner hostWelcomeMessageText hostWelcomeMessagesOn hostThankYouMessageText
      hostThankYouMessagesOn
    }
  }
`);

/**
 * Derived from GET_USER, so a field dropped from that query fails the type check wherever it is
 * still used. Null is taken out: code that holds a `CurrentUser` has somebody signed in.
 */
export type CurrentUser = NonNullable<ResultOf<typeof GET_USER>['me']>;

/**
 * Shares the operation name `GetUser` with GET_USER, so reading again by that name takes in this
 * query too while a screen watches it. Its fields are all in GET_USER as well.
 */
export const GET_USER_SHORT = graphql(`
  query GetUser {
    me {
      id hostMode
      reservations { id }
      spots { id live }
      dogs { id }
      playmatesRules activeRoamcard
    }
  }
`);

/**
 * Another `GetUser`: the name alone doesn't tell which fields an answer holds. This one has no
 * names, dogs or cards, for example, so code that needs the whole user has to ask with GET_USER.
 */
export const GET_USER_FOR_SIGN_IN = graphql(`
  query GetUser {
    me {
      id createdAt testGroups hostMode activeRoamcard hasCanceledRoamcardTrial hasCanceledRoamcard
      hasRoamcardTrial
      spots { id live }
      reservations { id }
    }
  }
`);

export const GET_USER_FOR_TEST = graphql(`
  query GetUser {
    me {
      id testGroups activeRoamcard hasCanceledRoamcardTrial hasCanceledRoamcard hasRoamcardTrial
      reservations { id }
    }
  }
`);

/**
 * The least that shows whether somebody is signed in. `useUserId` shares it among screens, and
 * `hasSessionEnded` sends it past the cache, where an answer without `me` means that the session
 * is over.
 */
export const USER_ID = graphql(`
  query getUserId {
    me { id }
  }
`);

/**
 * Only `id` is required, so a caller sends just what changes. Some fields that can be sent, such
 * as `aboutHost`, `playmatesRules`, `bookingReminders` and `visitVideoPrompt`, aren't in the
 * reply; their stored values come with the next GET_USER. `bannerStatuses` goes out as a flat
 * list, name before value, as in ['showGuestBannerPhoneNumber', 'false'].
 */
export const UPDATE_USER = graphql(`
  mutation updateUserInfo(
    $id: ID!, $firstname: String, $lastname: String, $about: String, $aboutHost: String,
    $vaccinated: Boolean, $firstHear: String, $firstHearSocialMedia: String, $tosAgree: Boolean,
    $hostMode: Boolean, $payoutAccountId: String, $phoneNumber: String, $disableReminders: Boolean,
    $testGroups: [String!], $rulesAccepted: Boolean, $hostRulesAccepted: Boolean,
    $playmatesRules: Boolean, $hostWelcomeMessageText: String, $hostWelcomeMessageBanner: Boolean,
    $hostWelcomeMessagesOn: Boolean, $hostThankYouMessagesOn: Boolean,
    $hostThankYouMessageText: String, $bannerStatuses: [String!], $checkoutHelpModalOpened: Boolean,
    $pushesCount: Int, $birthAt: ISO8601Date, $instagramUsername: String, $gender: String,
    $race: String, $email: String, $visitVideoPrompt: Boolean, $hostMentor: Boolean,
    $hostMentorsMessageText: String, $bookingReminders: Boolean, $appsFlyer: AppsFlyer
  ) {
    updateUser(
      id: $id, firstname: $firstname, lastname: $lastname, about: $about, aboutHost: $aboutHost,
      vaccinated: $vaccinated, firstHear: $firstHear, firstHearSocialMedia: $firstHearSocialMedia,
      tosAgree: $tosAgree, hostMode: $hostMode, payoutAccountId: $payoutAccountId,
      phoneNumber: $phoneNumber, disableReminders: $disableReminders, testGroups: $testGroups,
      rulesAccepted: $rulesAccepted, hostRulesAccepted: $hostRulesAccepted,
      playmatesRules: $playmatesRules, hostWelcomeMessageText: $hostWelcomeMessageText,
      hostWelcomeMessageBanner: $hostWelcomeMessageBanner,
      hostWelcomeMessagesOn: $hostWelcomeMessagesOn, hostThankYouMessagesOn: $hostThankYouMessagesOn,
      hostThankYouMessageText: $hostThankYouMessageText, bannerStatuses: $bannerStatuses,
      checkoutHelpModalOpened: $checkoutHelpModalOpened, pushesCount: $pushesCount, birthAt: $birthAt,
      instagramUsername: $instagramUsername, gender: $gender, race: $race, email: $email,
      visitVideoPrompt: $visitVideoPrompt, hostMentor: $hostMentor,
      hostMentorsMessageText: $hostMentorsMessageText, bookingReminders: $bookingReminders,
      appsFlyer: $appsFlyer
    ) {
      id firstname lastname about vaccinated firstHear tosAgree hostMode payoutAccountId payoutEnabled
      phoneNumber disableReminders testGroups rulesAccepted hostRulesAccepted hostWelcomeMessageBanner
      hostWelcomeMessageText hostWelcomeMessagesOn hostThankYouMessageText hostThankYouMessagesOn
      bannerStatuses checkoutHelpModalOpened instagramUsername birthAt gender race email
    }
  }
`);

/**
 * Uses the same server field as UPDATE_USER under an operation name of its own, and can't be sent
 * without both coordinates. The reply has `state` but not `stateShort`, which GET_USER selects, so
 * a new `stateShort` shows only after the user is read again.
 */
export const UPDATE_USER_LOCATION = graphql(`
  mutation updateUserLocation($id: ID!, $latitude: Float!, $longitude: Float!, $state: String, $city: String) {
    updateUser(id: $id, latitude: $latitude, longitude: $longitude, state: $state, city: $city) {
      id latitude longitude state city
    }
  }
`);

/** The signed-in user; none when the server knows no session. */
export const useGetUser = () => {
  // `user` is undefined while the first answer is on its way, after a failure, and when nobody is
  // signed in; `loading` and `error` tell these cases apart.
  const { data, loading, error, refetch, networkStatus } = useSharedQuery(GET_USER);
  return { user: data?.me ?? undefined, loading, error, refetch, networkStatus };
};

/**
 * `user` holds nothing but the id here, unlike the one of `useGetUser`.
 */
export const useUserId = () => {
  const { data, loading, error } = useSharedQuery(USER_ID);
  const user = data?.me ?? undefined;
  return { userId: user?.id, user, loading, error };
};

// Some of what an update changes is missing from its reply and shows only when the user is read again.
const READ_AFTER_UPDATE = [GET_USER];

/** Asks the server whether a change of the signed-in user was made, for `useTracedMutation`. */
export const tellsUser =
  <Sent>(isMade: (user: CurrentUser, sent: Sent) => boolean) =>
  async (sent: Sent) =>
    isMade(await readNow(GET_USER), sent);

/** A new address or number waits beside the present one. */
const isUpdated = tellsUser((user, sent: VariablesOf<typeof UPDATE_USER>) => {
  // A change of number leaves `phoneNumber` as it was until it is confirmed. With phoneNumber
  // '111' and unconfirmedPhoneNumber '222', the comparison sees '222', so an update that sent
  // '222' counts as made; with nothing unconfirmed it sees '111'. Comparing the confirmed values
  // alone would report such an update as failed. The address works the same way.
  const email = user.unconfirmedEmail ?? user.email;
  const phoneNumber = user.unconfirmedPhoneNumber ?? user.phoneNumber;
  return isAsSent({ ...user, email, phoneNumber }, sent);
});

/**
 * A call settles without waiting for GET_USER to be read again. Until that answer arrives,
 * `keepSent` is what lets a screen show changes that the reply leaves out, also when two updates
 * follow each other quickly. A failed update has the user read again too.
 */
export const useUpdateUser = () => {
  const [updateUser, { loading, error }] = useTracedMutation(UPDATE_USER, READ_AFTER_UPDATE, isUpdated, {
    update: keepSent,
  });
  return { updateUser, loading, error };
};
