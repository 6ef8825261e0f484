type Id = string | number;

interface Member {
  spots?: readonly { id: string }[] | null;
}

interface VisitOfTwo {
  user?: { id: Id } | null;
  spot?: { host?: { id: Id } | null } | null;
}

/** Ids come as numbers from routes and push messages, as texts from the server. */
const isSame = (one: Id | undefined, other: Id | null | undefined) => Number(one) === Number(other);

const spotIds = (member: Member | null | undefined) => member?.spots?.map(({ id }) => id) ?? [];

/** The spots that the visits of two people can be about: the viewer's own as a host, else the other's. */
export const collectSpotIdsOneChat = (
  viewer: Member | null | undefined,
  member: Member | null | undefined,
  asHost: boolean,
) => spotIds(asHost ? viewer : member);

export const collectSpotIdsAllChats = (
  members: readonly (Member | null | undefined)[],
  viewer: Member | null | undefined,
  asHost: boolean,
) => (asHost ? spotIds(viewer) : members.flatMap(spotIds));

/** The first visit of that list that the other member booked (as a host) or hosts (as a guest). */
export const reservationBelongChat = <Visit extends VisitOfTwo>(
  reservations: readonly Visit[] | null | undefined,
  memberId: Id | null | undefined,
  asHost: boolean,
) => reservations?.find(({ user, spot }) => isSame(asHost ? user?.id : spot?.host?.id, memberId));
