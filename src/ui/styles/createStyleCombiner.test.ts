/*
 * Checks the order of the picked styles and which choices give nothing.
 */
import { createStyleCombiner } from './createStyleCombiner';

test('picks styles in the order asked for and skips what the sheet lacks', () => {
  const cn = createStyleCombiner<string, string>({ box: 'BOX', checked: 'CHECKED', error: 'ERROR' });
  expect(cn('box', { checked: true, error: false }, 'unknown')).toEqual(['BOX', 'CHECKED']);
  // Every object inherits `toString`, so this choice gives nothing only because the sheet's own
  // keys are asked.
  expect(cn(null, ['error', ['checked', false]], { toString: true }, undefined, 'box')).toEqual([
    'ERROR',
    'CHECKED',
    'BOX',
  ]);
});
