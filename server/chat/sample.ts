/*
 * Adds five channels and the 70 messages in them to the records it is given. Conversations are
 * written as short lines with an age in hours; sampleChats turns each age into a time before the
 * marketplace's own clock, fills in the defaults and works out the receiver. The messages of all
 * channels are gathered first, then sorted by time and numbered, so that ids rise with time across
 * the channels and not just within one.
 */
import type { Records } from '../records';
import { GUEST_ID, HOST_ID } from '../people/sample';
import { picture } from '../spots/pictures';
import { HOUR } from '../time';
import type { MessageRecord } from './records';

/** Who wrote, how many hours ago, and what. It was read, unless the last part says otherwise. */
type Line = [fromId: string, hoursAgo: number, body: string, more?: Partial<MessageRecord>];

/**
 * Spread over the defaults in sampleChats, this replaces the readAt that would otherwise equal the
 * time of sending.
 */
const unread = { readAt: null };

/** Ten visits of Gina at Henry's, six messages each: long enough to page. */
const VISITS = [
  ['sunny', 'the long grass', 'Biscuit'],
  ['rainy', 'the big puddle', 'Biscuit'],
  ['windy', 'the hill', 'Mochi'],
  ['foggy', 'the creek', 'Biscuit'],
  ['frosty', 'the frozen pond', 'Mochi'],
  ['cloudy', 'the old orchard', 'Mochi'],
  ['muddy', 'the back field', 'Biscuit'],
  ['bright', 'the log pile', 'Mochi'],
  ['warm', 'the sprinkler', 'Biscuit'],
  ['golden', 'the meadow', 'Mochi'],
] as const;

const visitLines = VISITS.flatMap(([weather, place, dog], index): Line[] => {
  // The visits lie nine days apart: the first gets 10 * 216 = 2160 hours, the last 216. The
  // messages of one visit span 28 hours, so two visits never mix.
  const hours = (VISITS.length - index) * 24 * 9;
  return [
    [GUEST_ID, hours + 30, `Hi Henry, it looks ${weather} tomorrow. Is the field open all the same?`],
    [HOST_ID, hours + 29, 'It is! The gate code is the same as last time.'],
    [GUEST_ID, hours + 5, 'We just arrived.'],
    [HOST_ID, hours + 4.9, `Have fun! Don’t miss ${place}.`],
    [GUEST_ID, hours + 3, `${dog} loved ${place} and is asleep already.`, { likedBy: [HOST_ID] }],
    [HOST_ID, hours + 2, `That is what ${place} is for. See you soon!`],
  ];
});

/**
 * The place in this list becomes the channel's id, so a conversation put between two others
 * renumbers those after it. Whoever writes a line has to be one of the two members, as the
 * receiver is found by comparing with the first.
 */
const CONVERSATIONS: { memberIds: [string, string]; spotId: string | null; lines: Line[] }[] = [
  {
    memberIds: [GUEST_ID, HOST_ID],
    spotId: '101',
    lines: [
      ...visitLines,
      [HOST_ID, 20, 'I mowed a path through the meadow.', { ...unread, photoUrls: [picture('meadow', 9)] }],
      [HOST_ID, 19.9, 'Come and try it whenever you like!', unread],
    ],
  },
  {
    memberIds: [GUEST_ID, '3'],
    spotId: '105',
    lines: [
      [GUEST_ID, 90, 'Hello Maya, is your yard fine for a small, loud dog?'],
      ['3', 88, 'Small and loud is our favorite kind.'],
    ],
  },
  {
    memberIds: [GUEST_ID, '11'],
    spotId: null,
    lines: [
      [GUEST_ID, 52, 'Our dogs matched! Shall we meet?', { type: 'playmates' }],
      ['11', 6, 'Yes! Saturday morning?', unread],
    ],
  },
  {
    memberIds: ['10', HOST_ID],
    spotId: '101',
    lines: [
      ['10', 200, 'Does a Newfoundland fit through the gate?'],
      [HOST_ID, 199, 'Two of them do.'],
      ['10', 3, 'We left a towel at your place, sorry!', unread],
    ],
  },
  {
    memberIds: ['7', HOST_ID],
    spotId: '102',
    lines: [['7', 60, 'May I bring my two over, and see how you set up the gate?']],
  },
];

export const sampleChats = ({ channels, messages, now }: Records) => {
  const sent = CONVERSATIONS.flatMap(({ memberIds, spotId, lines }, index) => {
    const id = String(index + 1);
    channels.push({ id, sid: `CH${id}`, memberIds, spotId });
    // The receiver is the member who didn't write: a line from the first member goes to
    // memberIds[1], any other to memberIds[0]. What a line adds is spread last, or the defaults
    // would win over it.
    return lines.map(([fromId, hoursAgo, body, more]) => {
      const createdAt = new Date(now().getTime() - hoursAgo * HOUR).toISOString();
      return {
        channelId: id,
        fromId,
        toId: memberIds[fromId === memberIds[0] ? 1 : 0],
        type: 'manual' as const,
        body,
        createdAt,
        readAt: createdAt,
        likedBy: [],
        photoUrls: [],
        ...more,
      };
    });
  });
  // Texts from toISOString share one format and zone, so comparing them as text puts them in order
  // of time.
  sent.sort((one, other) => one.createdAt.localeCompare(other.createdAt));
  // Ids are given only after sorting; given earlier, they would follow the conversations instead
  // of the time.
  messages.push(...sent.map((message, index) => ({ ...message, id: String(index + 1) })));
};
