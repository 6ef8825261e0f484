/*
 * Declares the selections that several operations share, as typed GraphQL fragments. A fragment
 * that spreads others gets them in the array after its text, which supplies both their types and
 * their definitions. So VisitReview goes into ReservationNoSpot, which goes into BaseReservation
 * together with BaseExtra, while BaseAmenity and Discount go into HostSpot. The constants are read
 * while the module loads, so a fragment has to stand above those that list it. Masking is off in
 * the graphql helper, so spread fields can be read straight from a result.
 */
import { graphql } from './graphql';

export const EXTRA_FRAGMENT = graphql(`
  fragment BaseExtra on Extra {
    id description price title fromId
  }
`);

/** What a visit tells of the viewer's review of it. */
export const VISIT_REVIEW_FRAGMENT = graphql(`
  fragment VisitReview on Review {
    id stars comment privateComment
    photos { imageAws id ordinal }
    createdAt submittedAt cleanAsExpected dogsPresent fencingSecureEnough peoplePresent
    domesticAnimalsPresent swimmingPool lakeOrPond riverStreamOrCreek beach agilityEquipment
    parkourObstacles trail indoorPlaySpace field smallDogFriendly
  }
`);

/**
 * Leaves out the spot itself and selects just spotId, for results where the spot is known or not
 * needed. A field added here also reaches BaseReservation, which spreads this fragment.
 */
export const RESERVATION_NO_SPOT_FRAGMENT = graphql(
  `
    fragment ReservationNoSpot on Reservation {
      firstReview createdFrom createdAt discountDue roamcardDiscount roamcardCreditsDue creditsDue price
      date ends guestNote hostNote id length note previuosVisitsFromGuest quantity
      discount { amount }
      time
      reviews { ...VisitReview }
      spotId starts status totalDue updatedAt
      user { id nameAndInitial }
    }
  `,
  [VISIT_REVIEW_FRAGMENT],
);

/**
 * VisitReview needs no entry in this array, because RESERVATION_NO_SPOT_FRAGMENT brings it along.
 * The reviews inside spot are another list than the reviews of the reservation: they select the
 * author's id and the stars, but no comment or photos.
 */
export const RESERVATION_FRAGMENT = graphql(
  `
    fragment BaseReservation on Reservation {
      ...ReservationNoSpot
      spot {
        reviews {
          id
          providedBy { id }
          stars submittedAt
        }
        id title
        host { id firstname lastInitial avatar nameAndInitial }
        notReviewed instructions fullAddress latitude longitude price timezone street country state
        stateShort distanceFrom city live rating reviewsCount enclosureType sizeUnits size thumbPhoto
        maximumDogsAllowed minimumLength guestBanned
        extras { ...BaseExtra }
      }
    }
  `,
  [RESERVATION_NO_SPOT_FRAGMENT, EXTRA_FRAGMENT],
);

/**
 * BaseReservation and HostSpot select their spot fields themselves and don't spread this fragment,
 * so a field added here doesn't show up in them. Of the host it holds only the id.
 */
export const BASE_SPOT_FRAGMENT = graphql(`
  fragment BaseSpot on Spot {
    id title description city state stateShort distanceFrom rating inactiveWarning
    globalRequiredRoamcard latitude longitude realLatitude realLongitude live instantBook size
    sizeUnits price fenceHeight reviewsCount top tags dogsPresent domesticAnimalsPresent peoplePresent
    privateEntry hazards fullAddress instructions timezone enclosureType thumbPhoto new risingStar
    minimumLength maximumDogsAllowed activeMembership offerRoamcard repeatScore
    host { id }
  }
`);

/**
 * Selects no id, so by Apollo's default the cache keeps an amenity inside its parent and not as an
 * entry of its own.
 */
export const AMENITY_FRAGMENT = graphql(`
  fragment BaseAmenity on Amenity {
    name icon hostOrder spotOrder component
  }
`);

/**
 * Selects from the same type as VisitReview, but neither contains the other: the author, reply,
 * upvotes and encounters are only here, privateComment and photos only there. Code typed for one
 * can't take the other.
 */
export const REVIEW_FRAGMENT = graphql(`
  fragment Review on Review {
    id
    providedBy {
      id lastInitial firstname avatarAws avatar nameAndInitial activeRoamcard
      memberships { active roamcardType }
    }
    createdAt stars comment upvote upvotesCount submittedAt received cleanAsExpected dogsPresent
    dogsPresentComment fencingSecureEnough peoplePresent peoplePresentComment domesticAnimalsPresent
    domesticAnimalsPresentComment swimmingPool lakeOrPond riverStreamOrCreek beach agilityEquipment
    parkourObstacles trail indoorPlaySpace field smallDogFriendly dogsEncounters dogsEncountersComment
    peopleEncounters peopleEncountersComment
    spot {
      id activeMembership offerRoamcard live title thumbPhoto
      host { firstname avatar id }
      price
    }
    reply { id text createdAt }
  }
`);

export const REVIEW_COMMENT_FRAGMENT = graphql(`
  fragment ReviewComment on ReviewComment {
    id
    providedBy { id lastInitial firstname avatarAws avatar nameAndInitial }
    comment submittedAt commentType
    spot { id }
  }
`);

export const CALENDAR_BLOCK = graphql(`
  fragment CalendarBlock on CalendarBlock {
    id spotId starts ends stops weekDays recurrentType
  }
`);

/**
 * The fragment is called Discount while its type is DiscountCode; a spread has to use the
 * fragment's name.
 */
export const DISCOUNT_FRAGMENT = graphql(`
  fragment Discount on DiscountCode {
    amount code error expiredAt id
    urls { href text }
    value
  }
`);

/**
 * Spreads BaseAmenity under four lists, yet one entry in the array is enough for all of them. The
 * items of discounts add oneOff and onlyFirstTime beside the spread, so promoDiscount has the same
 * shape without those two.
 */
export const HOST_SPOT_FRAGMENT = graphql(
  `
    fragment HostSpot on Spot {
      id title description inactiveWarning
      photos { id image ordinal caption createdAt }
      accessPhotos { id image caption createdAt ordinal }
      venueAmenities { ...BaseAmenity }
      dogsAmenities { ...BaseAmenity }
      peopleAmenities { ...BaseAmenity }
      essentialAmenities { ...BaseAmenity }
      discounts { ...Discount oneOff onlyFirstTime }
      promoDiscount { ...Discount }
      thumbPhoto guestNumber repeatScore price autoPrice autoPriceOn autoPriceMin autoPriceMax
      turnBackOnAt live city state stateShort distanceFrom minimumLength maximumLength
      maximumDogsAllowed hostPresencePreference reservationDelayTime rules enclosureType size sizeUnits
      fenceHeight gaps fencingDetail hazards
      contacts { contact id }
      dogsPresent describeDogsPresent domesticAnimalsPresent describeDomesticAnimalsPresent
      peoplePresent describePeoplePresent privateEntry describePrivateEntry fullAddress instructions
      latitude longitude fencingType top activeMembership offerRoamcard timezone availabilityWindow
      reservationReminders
    }
  `,
  [AMENITY_FRAGMENT, DISCOUNT_FRAGMENT],
);

export const MEMBERSHIP_FRAGMENT = graphql(`
  fragment Membership on Membership {
    id endsAt active status period roamcardType remainingCredits price renewsAt roamcardTypeFull
  }
`);

export const UPLOADED_FILES_FRAGMENT = graphql(`
  fragment UploadedFile on UploadedFile {
    createdAt id ordinal updatedAt uploadedFile
  }
`);

/**
 * Selects the ids of both dogs twice, as dogId and matchedDogId and inside the nested objects, so
 * either form can be read from a result.
 */
export const MATCH_FRAGMENT = graphql(`
  fragment Match on Match {
    askForPlay chatting
    dog { id name }
    dogId id
    matchedDog { id name }
    matchedDogId readyToPlay
  }
`);

export const PHOTO_FRAGMENT = graphql(`
  fragment Photo on Photo {
    createdAt id image imageAws ordinal
    providedBy { id }
    providedById updatedAt
  }
`);
