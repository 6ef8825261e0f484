/** Labels by the server's value; one that a table lacks has no label. Pickers keep the order written here. */
type Labels = Record<string, string>;

export const ENCLOSURE_TYPE: Labels = {
  FULLY_FENCED: 'Fully fenced',
  PARTIALLY_FENCED: 'Partially fenced',
  UNFENCED: 'Unfenced',
};

/**
 * The top label differs from the one in `EXTENDED_FENCE_HEIGHT`, so the two tables cannot be
 * swapped freely.
 */
export const FENCE_HEIGHT: Labels = {
  FT_LESS_3: 'Less than 3 ft',
  FT_3: '3 ft',
  FT_4: '4 ft',
  FT_5: '5 ft',
  FT_6_PLUS: 'Taller than 6 ft',
};

/**
 * A repeated key takes the later label but keeps its first position, so FT_6_PLUS is still last,
 * and FT_NULL leads because it stands before the spread.
 */
export const EXTENDED_FENCE_HEIGHT: Labels = {
  FT_NULL: 'N/A',
  ...FENCE_HEIGHT,
  FT_6_PLUS: '6 ft or taller',
};

export const FENCE_HEIGHT_DIGIT: Record<string, number> = {
  FT_LESS_3: 3,
  FT_4: 4,
  FT_5: 5,
  FT_6_PLUS: 6,
};

export const FENCING_TYPES: Labels = {
  WOOD_PRIVACY: 'Wood – privacy',
  WOOD_NON_PRIVACY: 'Wood – non-privacy',
  CHAIN_LINK_PRIVACY: 'Chain link – privacy',
  CHAIN_LINK_NON_PRIVACY: 'Chain link – non-privacy',
  CATTLE_WITH_MESH: 'Cattle with wire mesh',
  CATTLE_WITHOUT_MESH: 'Cattle without wire mesh',
};

/**
 * A plain YES has no label here; `EXTEND_PRESENT` is the table that knows it.
 */
export const PRESENT: Labels = {
  NO: 'No',
  SOMETIMES: 'Sometimes',
  YES_CANNOT_CHANGE: 'Yes (always)',
};

/**
 * YES is added after the spread and so comes last in a picker.
 */
export const EXTEND_PRESENT: Labels = { ...PRESENT, YES: 'Yes' };

/**
 * The same three-way question as `PRESENT`, but with a plain YES, and with SOMETIMES at the end.
 */
export const PRIVATE_ENTRY: Labels = { NO: 'No', YES: 'Yes', SOMETIMES: 'Sometimes' };

export const HOST_PRESENCE_PREFERENCE: Labels = {
  PREFER_MEET: 'I prefer to meet my guests on their first visit',
  PREFER_NOT_MEET: 'I generally do not meet my guests',
  NOT_THERE: 'I am normally not there while my guests are there',
};

/**
 * The values are texts, and '0' is truthy: compare with '1' or convert to a number before testing
 * one.
 */
export const YES_NO = [
  { label: 'No', value: '0' },
  { label: 'Yes', value: '1' },
];

/** The search filter of a guest who has chosen nothing. */
export const INITIAL_FILTER = {
  minSize: '',
  maxSize: '',
  price: '',
  instantBook: false,
  enclosureType: null,
  fenceHeight: null,
  dogsPresent: true,
  peoplePresent: true,
  domesticAnimalsPresent: true,
  privateEntry: false,
  tags: [],
};
