/*
 * Sends chat messages and keeps a record of each in the outbox, by member, so that it can be
 * shown, marked as failed and tried again. Both send and retry go through deliver, which runs
 * transmit and turns what it throws into a failed record and a notice. The thread decides what is
 * still unsent: records are compared with its messages at each render, before a send and when an
 * answer got lost. A record leaves the outbox when its message turns up in the thread or the
 * server answers with its id.
 */
import { useReactiveVar } from '@apollo/client/react';
import { useEffect, useMemo, useRef } from 'react';
import { graphqlErrorString } from '@/data/client/errors';
import { answerOrFind } from '@/data/client/lostAnswers';
import { UploadFile } from '@/data/client/transport/uploadFile';
import { showError } from '@/data/client/useOneAtATime';
import { useSendMessage } from '@/data/operations/chat/chatMessages';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import type { PickedPhoto } from '@/flows/upload/showImagePicker';
import { randomUuid } from '@/platform/random';
import { trackLoadMessageError, trackSenMessageError } from '../chatReports';
import { changePending, changeRecord, outbox, pendingFor } from './outbox';
import { type ChatMessage, withMessage } from './thread';
import { type PendingMessage, shownPending, withoutSent, withoutSettled } from './unsent';
import type { useThread } from './useThread';

interface Sending {
  memberId: string;
  ownId: string;
  spotId: string | undefined;
  isPlaymates: boolean;
  /**
   * Resolves to the sid that messages are sent to.
   */
  open: () => Promise<string>;
  thread: ReturnType<typeof useThread>;
}

/**
 * One array for all renders: a new one each time would change the dependencies of the memo and the
 * effects below.
 */
const NO_MESSAGES: readonly ChatMessage[] = [];

const uploadOf = ({ uri, fileName, type }: PickedPhoto) => new UploadFile(uri, fileName, type);

/** Sends messages, each with a record of its own until the server has it. */
export const useSending = ({ memberId, ownId, spotId, isPlaymates, open, thread }: Sending) => {
  const { sendMessageV3 } = useSendMessage();
  const showMessage = useFlashMessage();
  const { messages = NO_MESSAGES, current, change, readNewest } = thread;

  const pending = useReactiveVar(outbox)[memberId];
  const shown = useMemo(() => shownPending(pending ?? [], messages, ownId), [pending, messages, ownId]);
  useEffect(() => {
    if (pending) changePending(memberId, (records) => withoutSettled(records, messages, ownId));
  }, [memberId, pending, messages, ownId]);

  // What tells of a failure goes with the failure.
  const notice = useRef<{ key: string; close: () => void }>(undefined);
  useEffect(() => {
    // It is over when the record is no longer shown, and also when a retry has set it back to
    // 'sending'.
    const isOver = !shown.some(({ key, status }) => key === notice.current?.key && status === 'failed');
    if (notice.current && isOver) {
      notice.current.close();
      notice.current = undefined;
    }
  }, [shown]);
  // It has no place over other screens: "Message not sent." waits here for the return.
  const isHere = useRef(true);
  // Set here and not just as the initial value, since React's strict mode runs the cleanup and the
  // effect once more on the same refs.
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
      notice.current?.close();
    };
  }, []);

  /** Whether the record still waits for its message. */
  const isOpen = (key: string) =>
    shownPending(pendingFor(memberId), current.current?.messages ?? [], ownId).some(
      (record) => record.key === key,
    );

  // The sid comes first, then a fresh look at the thread if this record was tried before or no
  // thread is loaded, and only then the mutation. Sending before that look could put a message
  // there twice whose first answer was lost.
  const transmit = async ({ key, message, photo, after }: PendingMessage) => {
    const conversationSid = await open();
    // Only the list tells later on whether a message whose answer got lost is there.
    if (after !== undefined || !current.current) await readNewest();
    // Its message is there after all. As a failed one the record goes for good.
    const markFailed = () => changeRecord(memberId, key, { status: 'failed' });
    if (!isOpen(key)) return markFailed();
    // In an empty conversation this is null, which differs from undefined: null says that nothing
    // was there before the attempt, undefined that no attempt got this far.
    const [newest = null] = current.current?.messages ?? [];
    // Stored before the mutation starts, so it is there even if the answer never comes. A retry
    // finds it set and keeps the mark of the first attempt.
    if (after === undefined) changeRecord(memberId, key, { after: newest });

    const answer = sendMessageV3({
      variables: {
        body: message,
        spotId,
        channelSid: conversationSid,
        mentor: false,
        targetUserId: memberId,
        image: photo && uploadOf(photo),
        msgType: isPlaymates ? 'playmates' : 'manual',
      },
    });
    // True when the message is in the thread although its answer didn't arrive.
    const look = async () => {
      await readNewest();
      return !isOpen(key);
    };
    const sent = await answerOrFind(
      answer.then(({ data }) => data?.sendMessageV3),
      { look, readAgain: [] },
    );
    // Here look found the message, so there is no answer to take an id from, and the thread
    // already shows it.
    if (sent === true) return markFailed();
    // The record goes and the message joins the thread, unless a live update or a read has brought
    // the same id before the answer.
    changePending(memberId, (records) => withoutSent(records, key, sent.id));
    change((known) =>
      !known || known.messages.some(({ id }) => id === sent.id)
        ? known
        : withMessage(known, { ...sent, likedBy: [] }),
    );
    // The first message may have set off others.
    if (!newest) void readNewest().catch(trackLoadMessageError);
  };

  const deliver = async (record: PendingMessage) => {
    try {
      await transmit(record);
    } catch (error) {
      trackSenMessageError(error);
      changeRecord(memberId, record.key, { status: 'failed' });
      // The message may have been found in the thread meanwhile. Then there is no failure to tell
      // of.
      if (!isOpen(record.key)) return;
      await showError(error, () => {
        // Once the screen is gone its cleanup has run and can't close a later message, so that one
        // closes by itself.
        const close = showMessage({
          type: 'error',
          title: graphqlErrorString(error),
          description: '',
          autoClose: !isHere.current,
          atTop: true,
        });
        notice.current = { key: record.key, close };
      });
    }
  };

  return {
    pending: shown,
    send: (message: string, photo?: PickedPhoto) => {
      const record: PendingMessage = {
        key: randomUuid(),
        message,
        photo,
        type: photo ? 'media' : 'text',
        status: 'sending',
        startedAt: new Date(),
        others: [],
      };
      changePending(memberId, (records) => [...records, record]);
      void deliver(record);
    },
    /** Sends a record's own text and photo once more. Its status takes no second press. */
    retry: (key: string) => {
      // Read from the outbox, so the record carries the mark that an earlier attempt stored. Its
      // old status does no harm, as transmit doesn't use it.
      const record = pendingFor(memberId).find((candidate) => candidate.key === key);
      if (record?.status !== 'failed') return;
      changeRecord(memberId, key, { status: 'sending' });
      void deliver(record);
    },
  };
};
