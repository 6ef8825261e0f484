/*
 * Creates, changes and deletes blocks on the server and keeps the cached calendar in step. Each
 * mutation answers with the `CalendarBlock` fragment and names the queries to read again. A new
 * block must be added to the cached list by hand and a deleted one evicted, whereas a changed one
 * is merged into its cached record by its identity.
 */
import { graphqlErrorString } from '@/data/client/errors';
import { useRefetchingMutation } from '@/data/client/refetch';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { CALENDAR_BLOCK } from '@/data/schema/fragments';
import { graphql } from '@/data/schema/graphql';
import { SPOT_BLOCKS } from '../documents';

const CREATE_BLOCK = graphql(
  `
    mutation createBlock(
      $spotId: ID!, $starts: ISO8601DateTime!, $ends: ISO8601DateTime!, $weekDays: [Int],
      $stops: ISO8601DateTime, $recurrentType: Recurrent
    ) {
      createBlock(
        spotId: $spotId, starts: $starts, ends: $ends, stops: $stops, weekDays: $weekDays,
        recurrentType: $recurrentType
      ) { ...CalendarBlock }
    }
  `,
  [CALENDAR_BLOCK],
);

const UPDATE_BLOCK = graphql(
  `
    mutation updateBlock(
      $id: ID!, $starts: ISO8601DateTime!, $ends: ISO8601DateTime!, $weekDays: [Int],
      $stops: ISO8601DateTime, $recurrentType: Recurrent
    ) {
      updateBlock(
        id: $id, starts: $starts, ends: $ends, stops: $stops, weekDays: $weekDays,
        recurrentType: $recurrentType
      ) { ...CalendarBlock }
    }
  `,
  [CALENDAR_BLOCK],
);

const DELETE_BLOCK = graphql(
  `
    mutation deleteBlock($id: ID!) {
      deleteBlock(id: $id) { ...CalendarBlock }
    }
  `,
  [CALENDAR_BLOCK],
);

// Reading the blocks again may fail. The calendar follows the answer to the change all the same.

export const useCreateCalendarBlock = () => {
  // The cached list of the spot doesn't know the new block, so it is appended at the end.
  const [createBlock, { loading, error }] = useRefetchingMutation(CREATE_BLOCK, READ_AGAIN.newBlock, {
    update: (cache, { data }, { variables }) => {
      const block = data?.createBlock;
      // Without a block in the answer, or without variables to name the spot, the cache stays as
      // it is.
      if (!block || !variables) return;
      // If the blocks of this spot aren't cached, returning undefined writes nothing; a list of
      // just the new block would pass for the whole calendar.
      cache.updateQuery({ query: SPOT_BLOCKS, variables: { id: variables.spotId } }, (known) =>
        known?.calendarBlocks ? { calendarBlocks: [...known.calendarBlocks, block] } : undefined,
      );
    },
  });
  return { createBlock, loading, error: graphqlErrorString(error) };
};

export const useUpdateCalendarBlock = () => {
  // No `update` is needed: the list refers to the cached record, which takes on the values of the
  // answer.
  const [updateBlock, { loading, error }] = useRefetchingMutation(UPDATE_BLOCK, READ_AGAIN.blocks);
  return { updateBlock, loading, error: graphqlErrorString(error) };
};

export const useDeleteCalendarBlock = () => {
  const [deleteBlock, { loading, error }] = useRefetchingMutation(DELETE_BLOCK, READ_AGAIN.blocks, {
    update: (cache, { data }) => {
      // Evicting the record is enough, as the cache leaves references to missing records out of
      // the lists it reads.
      if (data?.deleteBlock) cache.evict({ id: cache.identify(data.deleteBlock) });
    },
  });
  return { deleteBlock, loading, error: graphqlErrorString(error) };
};
