/*
 * Gives the age label of a message and renders again when it may have changed.
 */
import { useEffect, useState } from 'react';
import type { ChatListEntry } from './chatEntries';
import { lastMessageTimePassed, nextLook } from './lastMessageTimePassed';

/** The age of a conversation's last message, kept current. */
export const useLastMessageTimePassed = (lastMessage: ChatListEntry['lastMessage']) => {
  const time = lastMessage?.dateCreated;
  // The number is never read; raising it only causes a render.
  const [, setLooks] = useState(0);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // Each timer sets the next one, so one at most is pending, until `nextLook` gives no pause.
    const wait = () => {
      const pause = nextLook(time);
      if (!pause) return;
      timer = setTimeout(() => {
        setLooks((looks) => looks + 1);
        wait();
      }, pause);
    };
    wait();
    return () => clearTimeout(timer);
  }, [time]);
  return lastMessageTimePassed(time);
};
