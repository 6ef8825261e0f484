import { useRef } from 'react';
import { graphqlErrorString } from '@/data/client/errors';
import { graphqlClient } from '@/data/client/graphqlClient';
import { answerOrFind } from '@/data/client/lostAnswers';
import { readNow } from '@/data/client/readNow';
import { READ_AGAIN } from '@/data/operations/readAgain';
import type { BlockRecord, CalendarBlock } from '../blockDays';
import { SPOT_BLOCKS } from '../documents';
import type { BlockVariables } from './blockForm';
import { useCreateCalendarBlock, useDeleteCalendarBlock, useUpdateCalendarBlock } from './documents';

/** The blocks of a spot as the server has them now; the calendar shows them at once. */
const readBlocks = (id: string) => readNow(SPOT_BLOCKS, { id });

/** When an answer gets lost, the spot's blocks tell. */
const orFind = <Answer>(
  change: Promise<Answer | null | undefined>,
  spotId: string,
  find: (blocks: readonly BlockRecord[]) => Answer | undefined,
) => answerOrFind(change, { look: () => readBlocks(spotId).then(find), readAgain: READ_AGAIN.blocks });

type Times = Omit<BlockRecord, 'id' | 'spotId'>;

const minute = (time?: string | null) => time && Math.floor(Date.parse(time) / 60_000);

const isAlike = (one: Times, other: Times) => {
  const [text, otherText] = [one, other].map(({ starts, ends, stops, weekDays, recurrentType }) =>
    JSON.stringify([minute(starts), minute(ends), minute(stops) ?? null, weekDays ?? [], recurrentType]),
  );
  return text === otherText;
};

/** Finds the block that a request has made, among those that were there before. */
const newBlockLike = (variables: BlockVariables, spotId: string) => {
  const before = graphqlClient.readQuery({ query: SPOT_BLOCKS, variables: { id: spotId } })?.calendarBlocks;
  const known = new Set(before?.map(({ id }) => id));
  return (blocks: readonly BlockRecord[]) =>
    blocks.find((block) => !known.has(block.id) && isAlike(block, variables));
};

const storedVariables = ({ starts, ends, stops, weekDays, recurrentType }: CalendarBlock) => ({
  starts: starts.toISOString(),
  ends: ends.toISOString(),
  stops: stops?.toISOString() ?? null,
  weekDays,
  recurrentType,
});

/** Changes the blocks of a spot. Each resolves to the block that the server now has, or had. */
export const useBlockChanges = (spotId: string) => {
  const { createBlock } = useCreateCalendarBlock();
  const { updateBlock } = useUpdateCalendarBlock();
  const { deleteBlock } = useDeleteCalendarBlock();
  const unfinished = useRef<() => Promise<void>>(undefined);

  const sendNew = async (variables: BlockVariables) =>
    (await createBlock({ variables: { spotId, ...variables } })).data?.createBlock;
  const sendChange = async (id: string, variables: Times) =>
    (await updateBlock({ variables: { id, ...variables } })).data?.updateBlock;
  const sendEnd = async (id: string) => (await deleteBlock({ variables: { id } })).data?.deleteBlock;

  /** For whoever takes a block away, or a day of it: one that another device has removed leaves nothing to take. */
  const orGone = (change: Promise<BlockRecord | null | undefined>, block: CalendarBlock) => {
    const look = async () =>
      (await readBlocks(spotId)).every(({ id }) => id !== block.id) && {
        ...block,
        ...storedVariables(block),
      };
    return answerOrFind(change, { look, readAgain: READ_AGAIN.blocks, isRemoval: true });
  };

  const create = (variables: BlockVariables) =>
    orFind(sendNew(variables), spotId, newBlockLike(variables, spotId));

  const update = (id: string, variables: Times) =>
    orFind(sendChange(id, variables), spotId, (blocks) =>
      blocks.find((block) => block.id === id && isAlike(block, variables)),
    );

  const remove = (block: CalendarBlock) => orGone(sendEnd(block.id), block);

  /** Cuts a repeating block and lets a copy go on after the gap: both, or neither. */
  const split = async (block: CalendarBlock, kept: BlockVariables, copy: BlockVariables) => {
    await unfinished.current?.();
    const findCopy = newBlockLike(copy, spotId);
    const putBack = async () => {
      await orGone(update(block.id, storedVariables(block)), block);
      const made = findCopy(await readBlocks(spotId));
      if (made) await sendEnd(made.id);
      unfinished.current = undefined;
    };

    const [cut, made] = await Promise.allSettled([update(block.id, kept), create(copy)]);
    if (cut.status === 'fulfilled' && made.status === 'fulfilled') return made.value;
    const reason: unknown =
      cut.status === 'rejected' ? cut.reason : made.status === 'rejected' && made.reason;
    unfinished.current = putBack;
    await putBack().catch(() => {
      throw new Error(
        `${graphqlErrorString(reason) ?? 'Something went wrong.'}\n\nPart of the change may have been saved. Please look at your calendar.`,
      );
    });
    throw reason;
  };

  /** Takes a day out of a repeating block, which may go on after it as a copy. */
  const takeDayOut = (block: CalendarBlock, kept: BlockVariables, copy?: BlockVariables) =>
    orGone(copy ? split(block, kept, copy) : update(block.id, kept), block);

  return { create, update, remove, takeDayOut };
};
