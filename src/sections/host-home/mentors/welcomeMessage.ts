/*
 * Chooses the text that greets a mentor's new mentees.
 */
import { spotCityState } from '@/data/rules/spots/spots';

interface Mentor {
  hostMentorsMessageText?: string | null;
  city?: string | null;
  stateShort?: string | null;
}

/** What new mentees are told: the mentor's own words, or else a draft of them. */
export const welcomeMessage = (mentor?: Mentor) => {
  // An empty text counts as none, so clearing it brings the draft back.
  if (mentor?.hostMentorsMessageText) return mentor.hostMentorsMessageText;
  // The leading space belongs to this part: without a city the sentence reads "a top spot host who
  // has volunteered", with no gap left over.
  const from = mentor?.city ? ` from ${spotCityState(mentor)}` : '';
  return `Hello! I am a host mentor, a top spot host${from} who has volunteered to help new hosts become successful. Thank you for hosting and making the world a more dog friendly place! I’m here to answer your questions and support any way I can. I recommend getting started by reading the FAQ in Fennock’s help center and joining our Host-only Facebook group. Those are great resources. Do you have any questions I can answer now? Welcome!`;
};
