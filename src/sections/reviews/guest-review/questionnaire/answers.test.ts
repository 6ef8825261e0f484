/*
 * Checks the two rules of the questionnaire as tables: what a tap makes of an answer, and which
 * fields go to the server when live and saved answers are compared.
 */
import { afterTap, questionnaireChanges } from './answers';

// SAW and HEARD are each other's counterpart, so with both ticked a tap on SAW unticks it and
// leaves HEARD. NO has no counterpart and replaces whatever was there.
test.each([
  ['nothing', undefined, 'SAW', 'SAW'],
  ['SAW', 'SAW', 'SAW', null],
  ['SAW', 'SAW', 'HEARD', 'SAW_AND_HEARD'],
  ['HEARD', 'HEARD', 'SAW', 'SAW_AND_HEARD'],
  ['both', 'SAW_AND_HEARD', 'SAW', 'HEARD'],
  ['both', 'SAW_AND_HEARD', 'HEARD', 'SAW'],
  ['both', 'SAW_AND_HEARD', 'NO', 'NO'],
  ['NO', 'NO', 'HEARD', 'HEARD'],
  ['NO', 'NO', 'NO', null],
] as const)('with %s ticked (%s) a tap on %s leaves %s', (_, answer, box, next) => {
  expect(afterTap(answer, box)).toBe(next);
});

const SEEN = { dogs: 'SAW', dogsPresentComment: 'Two terriers' } as const;

// The columns are live, saved and sent. An erased comment goes out as an empty string because its
// question still asks for it; one that is no longer asked for goes out as null.
test.each([
  ['a first comment', SEEN, {}, SEEN],
  ['no comment when nothing was changed', SEEN, SEEN, { dogs: 'SAW' }],
  ['no comment that the wizard doesn’t know', { dogs: 'HEARD' }, { dogs: 'SAW' }, { dogs: 'HEARD' }],
  ['an erased comment', { ...SEEN, dogsPresentComment: '' }, SEEN, { dogs: 'SAW', dogsPresentComment: '' }],
  [
    'that a comment is no longer asked for',
    { ...SEEN, dogs: 'NO' },
    SEEN,
    { dogs: 'NO', dogsPresentComment: null },
  ],
  [
    'a cleared encounter without its comment',
    { dogsEncounters: null, dogsEncountersComment: 'At the gate' },
    { dogsEncounters: 'YES', dogsEncountersComment: 'At the gate' },
    { dogsEncounters: null, dogsEncountersComment: null },
  ],
  ['answers that were cleared', { fence: null, clean: null }, { fence: 'YES' }, { fence: null, clean: null }],
] as const)('the server gets %s', (_, live, saved, sent) => {
  expect(questionnaireChanges(live, saved)).toEqual(sent);
});
