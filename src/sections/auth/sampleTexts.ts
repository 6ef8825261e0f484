// What the fields show while they are empty.
export const SAMPLE_EMAIL = 'jamie@example.com';
export const SAMPLE_FIRST_NAME = 'Jamie';
export const SAMPLE_LAST_NAME = 'Rivers';
