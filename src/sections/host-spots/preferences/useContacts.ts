import { useState } from 'react';
import { Keyboard } from 'react-native';
import { type HostSpot, readHostSpot } from '@/data/operations/spots/hostSpots';
import { useAddContact, useRemoveContact } from '@/data/operations/spots/spotContacts';
import { mergedContacts, newContacts, type NotifiedContact, readContact } from './contacts';

const NONE: ReadonlySet<string> = new Set();

const contactsOf = (spot?: Pick<HostSpot, 'contacts'> | null): NotifiedContact[] =>
  spot?.contacts?.flatMap(({ id, contact }) => (contact ? { id, contact } : [])) ?? [];

/** Who else hears of a spot's bookings. The server hears of changes by `send`. */
export const useContacts = (spot: HostSpot) => {
  const [contacts, setContacts] = useState<readonly NotifiedContact[]>(() => contactsOf(spot));
  const [removed, setRemoved] = useState(NONE);
  const [text, setText] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const { addContact } = useAddContact();
  const { removeContact } = useRemoveContact();

  const add = () => {
    if (!text.trim()) return Keyboard.dismiss();
    const contact = readContact(text);
    if (!contact) return setIsWrong(true);
    setContacts([...contacts, { contact }]);
    setText('');
  };

  const remove = (contact: NotifiedContact) => {
    setContacts(contacts.filter((other) => other !== contact));
    if (contact.id) setRemoved(new Set([...removed, contact.id]));
  };

  /** First those who go: a spot has room for few. */
  const send = async () => {
    if (removed.size) await removeContact({ variables: { ids: [...removed] } });
    const added = newContacts(contacts);
    if (added.length) await addContact({ variables: { spotId: spot.id, contacts: added } });
  };

  /** After a failure nobody knows which of them the server has. */
  const readAgain = async () => {
    const now = await readHostSpot(spot.id);
    if (now) setContacts(mergedContacts(contacts, removed, contactsOf(now)));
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
    readAgain,
  };
};
