/** A conversation of two people; a pair has one. */
export interface ChannelRecord {
  id: string;
  sid: string;
  memberIds: [string, string];
  /** What it began about. */
  spotId: string | null;
}

/** Kept in the order in which they were sent. */
export interface MessageRecord {
  id: string;
  channelId: string;
  fromId: string;
  toId: string;
  /** Typed by a person, also from a Playmates match, or sent by the marketplace in their name. */
  type: 'manual' | 'playmates' | 'automatic';
  body: string;
  createdAt: string;
  readAt: string | null;
  likedBy: string[];
  photoUrls: string[];
}
