/*
 * Pins down which addresses canOpen accepts and that createFileName keeps percent escapes,
 * returning the whole text when it has no slash.
 */
import { baseUrl } from '@/data/client/environment';
import { canOpen, createFileName } from './records';

test.each([
  ['https://files.example/records/rabies%20card.pdf', 'rabies%20card.pdf', true],
  [`${baseUrl}/uploads/card.png`, 'card.png', true],
  ['http://files.example/card.png', 'card.png', false],
  ['javascript:alert(1)', 'javascript:alert(1)', false],
  ['card.png', 'card.png', false],
])('%s', (url, name, isSafe) => {
  expect(createFileName(url)).toBe(name);
  expect(canOpen(url)).toBe(isSafe);
});
