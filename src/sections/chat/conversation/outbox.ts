import { makeVar } from '@apollo/client';
import { graphqlClient } from '@/data/client/graphqlClient';
import type { PickedPhoto } from '@/flows/upload/showImagePicker';
import type { PendingMessage } from './unsent';

type Pending = readonly PendingMessage[];

const NONE: Pending = [];

/** What is being sent or wasn't, by the other member's id. It outlives the screen: nobody's words get lost. */
export const outbox = makeVar<Readonly<Record<string, Pending>>>({});

export interface Draft {
  text: string;
  photo?: PickedPhoto;
}

/** What is typed and chosen for the next message, likewise. */
export const drafts = makeVar<Readonly<Record<string, Draft>>>({});

// Nobody sends what the person before them wrote.
graphqlClient.onClearStore(async () => {
  outbox({});
  drafts({});
});

export const pendingFor = (memberId: string) => outbox()[memberId] ?? NONE;

export const changePending = (memberId: string, change: (pending: Pending) => Pending) => {
  const pending = pendingFor(memberId);
  const next = change(pending);
  if (next !== pending) outbox({ ...outbox(), [memberId]: next });
};

/** Changes one record, if it is still there. */
export const changeRecord = (memberId: string, key: string, change: Partial<PendingMessage>) =>
  changePending(memberId, (pending) =>
    pending.map((record) => (record.key === key ? { ...record, ...change } : record)),
  );
