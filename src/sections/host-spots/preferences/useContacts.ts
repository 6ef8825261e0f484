/*
 * Keeps the list of contacts, the ids taken off it and the half-typed text in local state until
 * `send` is called. `send` first takes the typed text into the list, then has the removed ids
 * deleted, then adds the contacts that have no id. Both requests bring a `look` that reads the
 * spot again, to tell whether the change is there although its answer isn't.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { answerOrFind } from '@/data/client/lostAnswers';
import { type HostSpot, readHostSpot } from '@/data/operations/spots/hostSpots';
import { useAddContact, useRemoveContact } from '@/data/operations/spots/spotContacts';
import { bare, newContacts, type NotifiedContact, readContact } from './contacts';

const NONE: ReadonlySet<string> = new Set();

type Contacts = readonly { id?: string; contact: string | null }[];

/**
 * Null and undefined both give an empty list, and entries without a contact text are dropped.
 */
const listed = (contacts: Contacts | null = []): NotifiedContact[] =>
  contacts?.flatMap(({ id, contact }) => (contact ? { id, contact } : [])) ?? [];

/** Who else hears of a spot's bookings. The server hears of changes by `send`. */
export const useContacts = (spot: HostSpot) => {
  const [contacts, setContacts] = useState<readonly NotifiedContact[]>(() => listed(spot.contacts));
  const [removed, setRemoved] = useState(NONE);
  const [text, setText] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const { addContact } = useAddContact();
  const { removeContact } = useRemoveContact();

  /** Those who are listed, and whoever is typed. Nothing when that is no contact. */
  const withTyped = () => {
    if (!text.trim()) return contacts;
    const contact = readContact(text);
    setIsWrong(!contact);
    if (!contact) return undefined;
    const all = [...contacts, { contact }];
    setContacts(all);
    setText('');
    // The state shows the addition from the next render on, so `send` needs the new list handed
    // back.
    return all;
  };
  const add = () => (text.trim() ? void withTyped() : Keyboard.dismiss());

  const remove = (contact: NotifiedContact) => {
    // Compared by identity, as entries not yet sent have no id and may repeat the same text.
    setContacts(contacts.filter((other) => other !== contact));
    if (contact.id) setRemoved(new Set([...removed, contact.id]));
  };

  const readContacts = async () => listed((await readHostSpot(spot.id)).contacts);

  const sendRemoved = async (ids: string[]) => {
    const send = async () => (await removeContact({ variables: { ids } })).data?.removeContact;
    const look = async () => (await readContacts()).every(({ id }) => !id || !ids.includes(id));
    await answerOrFind(send(), { look, readAgain: [], isRemoval: true });
    setRemoved(NONE);
  };

  const sendNew = async (all: readonly NotifiedContact[]) => {
    const added = newContacts(all);
    if (!added.length) return;
    const known = all.filter(({ id }) => id);
    const variables = { spotId: spot.id, contacts: added };
    const send = async () => (await addContact({ variables })).data?.createContact;
    const look = async () => {
      // Contacts with known ids are left out, so an old entry with the same text can't pass for a
      // new one.
      const others = (await readContacts()).filter(({ id }) => known.every((one) => one.id !== id));
      // Gives the stored entries themselves, or false while one is missing.
      return added.every((contact) => others.some((one) => bare(one) === contact)) && others;
    };
    const created: Contacts = await answerOrFind(send(), { look, readAgain: [] });
    // The entries without ids make way for the server's, so a second save doesn't send them again.
    setContacts([...known, ...listed(created)]);
  };

  /** First those who go: a spot has room for few. Whoever was typed but not added goes along. */
  const send = async () => {
    const all = withTyped();
    if (!all) throw new Error('Please enter a valid email or phone number');
    if (removed.size) await sendRemoved([...removed]);
    await sendNew(all);
  };

  return {
    contacts,
    text,
    changeText: (typed: string) => {
      setText(typed);
      setIsWrong(false);
    },
    isWrong,
    add,
    remove,
    send,
  };
};
