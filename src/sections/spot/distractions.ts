/*
 * Turns a distraction type and a spot's answers into one common shape for the distraction page. A
 * table maps the type to a function that picks the matching fields, so the page needs no branches
 * to find them. The values pass through unchanged, null and undefined included.
 */
import type { SpotPhotosParams } from '@/app/routes/spotPhotos';
import { ReviewCommentEnum } from '@/data/schema/enumerations';

/**
 * Derived from the route's params, so the route decides which types there are.
 */
export type DistractionType = SpotPhotosParams['PresentScreen']['type'];

type Text = string | null;

/**
 * All fields are optional, so a partly known spot fits too.
 */
interface DistractionAnswers {
  dogsPresent?: Text;
  describeDogsPresent?: Text;
  dogsPercentage?: number | null;
  domesticAnimalsPresent?: Text;
  describeDomesticAnimalsPresent?: Text;
  otherAnimalsPercentage?: number | null;
  peoplePresent?: Text;
  describePeoplePresent?: Text;
  peoplePercentage?: number | null;
  privateEntry?: Text;
  describePrivateEntry?: Text;
}

interface DistractionSettings {
  title: string;
  /** The host's own words and answer. */
  description?: Text;
  present?: Text;
  /** Of the guests who saw or heard it. */
  percentage?: number | null;
  /** The topic of the guests' comments. */
  type?: ReviewCommentEnum;
  /**
   * Tells the page to leave out the guests' comments.
   */
  isEntry?: boolean;
}

type SettingsOf = (spot: DistractionAnswers) => DistractionSettings;

const getDogModalSettings: SettingsOf = (spot) => ({
  title: 'Other dogs',
  description: spot.describeDogsPresent,
  present: spot.dogsPresent,
  percentage: spot.dogsPercentage,
  type: ReviewCommentEnum.DogsPresentComment,
});

/**
 * The share is read from otherAnimalsPercentage, although the answer, description and topic go by
 * domestic animals.
 */
const getOthersModalSettings: SettingsOf = (spot) => ({
  title: 'Other domestic animals',
  description: spot.describeDomesticAnimalsPresent,
  present: spot.domesticAnimalsPresent,
  percentage: spot.otherAnimalsPercentage,
  type: ReviewCommentEnum.DomesticAnimalsPresentComment,
});

const getPeopleModalSettings: SettingsOf = (spot) => ({
  title: 'Other people',
  description: spot.describePeoplePresent,
  present: spot.peoplePresent,
  percentage: spot.peoplePercentage,
  type: ReviewCommentEnum.PeoplePresentComment,
});

/**
 * Without a percentage the page has no feedback box for this topic.
 */
const getEntryModalSettings: SettingsOf = (spot) => ({
  title: 'Private entry',
  description: spot.describePrivateEntry,
  present: spot.privateEntry,
  isEntry: true,
});

/**
 * The Record type demands an entry for each type of the route, so a new one doesn't compile until
 * it has its function here. That is also why the lookup needs no fallback.
 */
const settings: Record<DistractionType, SettingsOf> = {
  dogs: getDogModalSettings,
  domestic: getOthersModalSettings,
  people: getPeopleModalSettings,
  entry: getEntryModalSettings,
};

/** What a spot's host and guests say about a distraction. */
export const getModalSettingsByType = (type: DistractionType, spot: DistractionAnswers) =>
  settings[type](spot);
