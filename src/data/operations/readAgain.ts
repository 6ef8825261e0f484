/** The sums of a changed or cancelled visit aren't in the answer, neither the guest's nor the host's. */
const VISIT_CHANGE = [
  'reservation',
  'ReservationList',
  'reservationsForHome',
  'GetUser',
  'hostReservation',
  'hostReservations',
  'hostActiveReservation',
  'upcomingReservationsCount',
  'SpotReservations',
  'totalEarnings',
  'myEarnings',
];

/**
 * What is read again from the server after a change, by what was changed. Each name stands for every query of that
 * name that a screen watches; the signed-in user is always watched.
 */
export const READ_AGAIN = {
  user: ['GetUser'],
  cards: ['GetUser'],
  /** Who has answered isn't asked again. */
  survey: ['getUserForSurvey', 'GetUser'],
  /** Its answer holds the dog's name only. */
  dog: ['getDog'],
  /** Who blocks somebody, or no longer does, sees other people and spots, and a host's block cancels visits. */
  blockedUsers: [
    ...VISIT_CHANGE,
    'getOtherUser',
    'GetHome',
    'getSpotsPagedWithBox',
    'getSpot',
    'me',
    'hostSpots',
    'getPagedChatsList',
  ],
  /** Visits, credits, conversations, and the times that a calendar still offers. */
  booking: [
    'GetUser',
    'ReservationList',
    'getDiscount',
    'hasSpotReservation',
    'reservationsForHome',
    'getPagedChatsList',
    'availableTimes',
  ],
  visitChange: VISIT_CHANGE,
  invitation: ['ReservationList'],
  favorites: ['favoriteSpots'],
  reviewStart: ['ReservationList'],
  reviewSubmission: ['reservationsForHome', 'ReservationList'],
  /** The host's own count of guests who wait for a review is the user's. */
  reviewOfGuest: ['hostReservation', 'GetUser'],
  reviewsSeen: ['newReviewsCount'],
  /** Whatever depends on being a member, the terms of the spots on screen included. */
  membership: ['GetUser', 'getMemberships', 'getMembership', 'getSpot', 'GetHome'],
  membershipEnd: ['getMemberships', 'GetUser'],
  spot: ['getSpot'],
  discounts: ['hostSpot'],
  /** It reaches many conversations at once, of which the live updates tell only the latest. */
  broadcast: ['getPagedChatsList'],
  blocks: ['getSpotBlocks'],
  newBlock: ['getSpotBlocks', 'hostSpots'],
} satisfies Record<string, readonly string[]>;
