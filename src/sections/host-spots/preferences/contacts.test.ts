/*
 * Checks how typed contacts are read, shown and picked for sending.
 */
import { formatContact, newContacts, readContact } from './contacts';

// What is typed, what is kept (undefined when it is neither an address nor a valid number) and
// what is shown.
test.each([
  [' rita@example.com ', 'rita@example.com', 'rita@example.com'],
  ['(213) 373-4253', '+1 213 373 4253', '(213) 373-4253'],
  ['+44 20 7946 0958', '+44 20 7946 0958', '020 7946 0958'],
  ['12345', undefined, '12345'],
  ['rita', undefined, 'rita'],
])('"%s" is kept as %s', (typed, kept, shown) => {
  expect(readContact(typed)).toBe(kept);
  // Blanks go first, as they do in sending; what wasn't kept is shown as typed.
  expect(formatContact(kept?.replace(/\s/g, '') ?? typed)).toBe(shown);
});

test('a contact goes out once, and only when it is new', () => {
  const contacts = [
    { id: '1', contact: 'known@example.com' },
    { contact: '+1 213 373 4253' },
    { contact: '+1 213 373 4253' },
  ];
  expect(newContacts(contacts)).toEqual(['+12133734253']);
});
