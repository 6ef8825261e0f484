/*
 * Reads the signed-in user with one large query and hands it on through a hook. The query takes no
 * variables, so components that use the hook share one cached result and see changes to it
 * together. A null `me` becomes undefined, so `user` alone doesn't tell a missing session from an
 * answer still to come; `loading` and `error` do.
 */
import { useQuery } from '../client/graphqlClient';
import { graphql } from '../schema/graphql';

/**
 * Nested records with an id, such as dogs and spots, can be shared in the cache with other
 * queries. `memberships`, `credits` and `fennockSurveys` select none, so by default Apollo keeps
 * them inside the user.
 */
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

/** The signed-in user; none when the server knows no session. */
export const useGetUser = () => {
  // A refetch doesn't turn `loading` on again, so a screen that wants to show one needs its own
  // flag.
  const { data, loading, error, refetch, networkStatus } = useQuery(GET_USER);
  return { user: data?.me ?? undefined, loading, error, refetch, networkStatus };
};
