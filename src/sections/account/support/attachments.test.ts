/*
 * Checks how attachments are named and where the size limit lies.
 */
import { attachmentOf, isTooLarge } from './attachments';

const file = (name: string) => ({ uri: `file:///${name}`, type: 'application/pdf', name });

test('files of one name get numbers, for the server would keep the last one alone', () => {
  const names: string[] = [];
  // Each name is chosen against those before it, so the third `report.pdf` skips the taken `-2`.
  for (const name of ['report.pdf', 'report.pdf', 'report.pdf', 'notes', 'notes'])
    names.push(attachmentOf(file(name), names.map(file)).name);
  expect(names).toEqual(['report.pdf', 'report-2.pdf', 'report-3.pdf', 'notes', 'notes-2']);
});

test.each(['size', 'fileSize'])('5 MB are taken, told as %s', (field) => {
  const sized = (bytes: number) => ({ ...file('a.pdf'), [field]: bytes });
  // The limit is 5 × 1024 × 1024 = 5,242,880 bytes, itself still allowed.
  expect([5_242_880, 5_242_881].map((bytes) => isTooLarge(sized(bytes)))).toEqual([false, true]);
});
