/** A conversation of two people. */
export interface ChannelRecord {
  id: string;
  sid: string;
  memberIds: [string, string];
  spotId: string | null;
}

export interface MessageRecord {
  id: string;
  channelId: string;
  fromId: string;
  toId: string;
  body: string;
  createdAt: string;
  readAt: string | null;
  likedBy: string[];
  photoUrls: string[];
}
