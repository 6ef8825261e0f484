// Sizes are in acres.

/** What the search filter offers. */
export const SPOT_SIZE_OPTIONS = [
  { value: 0.02, label: '1000 sq ft' },
  { value: 0.06, label: '2500 sq ft' },
  { value: 0.11, label: '5000 sq ft' },
  { value: 0.17, label: '7500 sq ft' },
  { value: 0.25, label: '.25 acres' },
  { value: 0.5, label: '.5 acres' },
  { value: 1, label: '1 acre' },
  { value: 2, label: '2 acres' },
  { value: 3, label: '3 acres' },
  { value: 4, label: '4 acres' },
  { value: 5, label: '5 acres' },
];

/** What the spot editor offers; 0 asks for a size of the host's own. */
export const SPOT_SIZE_FOR_EDIT = [
  { value: 0.01, label: '500 sq ft or less' },
  ...SPOT_SIZE_OPTIONS,
  { value: 0, label: 'Custom size' },
];

/** The labels by size. Whole numbers come first in it: lists take the options above. */
export const SPOT_SIZES: Record<string, string> = Object.fromEntries(
  SPOT_SIZE_FOR_EDIT.map(({ value, label }) => [value, label]),
);

/** What a host chooses from for a new spot, with labels of its own. */
export const SPOT_SIZE_CREATION_OPTIONS = [
  { value: 0.02, label: '1000 sqft' },
  { value: 0.06, label: '2500 sqft' },
  { value: 0.11, label: '5000 sqft' },
  { value: 0.25, label: '0.25 acres' },
  { value: 0.5, label: '0.5 acres' },
  { value: 1, label: '1 acre' },
  { value: 2, label: '2 acres' },
  { value: 3, label: '3 acres' },
  { value: 5, label: '5 acres' },
];
