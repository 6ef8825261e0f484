import { useEffect, useEffectEvent, useState } from 'react';
import { graphqlErrorString } from '@/data/client/errors';
import { type RefetchTarget, refetch } from '@/data/client/refetch';
import type { ResultOf, VariablesOf } from '@/data/schema/graphql';
import { showAlert } from '@/platform/alert';
import { type TRY_RESERVE_MUTATION, useTryReserve } from '../documents';
import { createPricePreview, type PricePreviewState } from './pricePreview';
import { isForSignIn } from '@/data/operations/people/hasSessionEnded';

type PriceSelection = VariablesOf<typeof TRY_RESERVE_MUTATION>;
export type Price = NonNullable<ResultOf<typeof TRY_RESERVE_MUTATION>['tryReserve']>;

const showFailure = async (error: unknown) => {
  const message = graphqlErrorString(error);
  if (message && !(await isForSignIn(error))) showAlert('Error', message);
};

/**
 * The server's price of a booking, or of the change of a booked visit, asked for anew with each change of what is
 * selected. `askPrice` gives the price of a selection before money moves: none when there is no valid one. `targets`
 * name what the price is for: it may have changed when there is none, and is read again.
 */
export const usePricePreview = (selection: PriceSelection, targets: readonly RefetchTarget[]) => {
  const { tryReserve } = useTryReserve();
  const [state, setState] = useState<PricePreviewState<Price>>({
    price: undefined,
    loading: true,
    settled: false,
  });
  const [askPrice] = useState(() =>
    createPricePreview<PriceSelection, Price>({
      ask: async (variables) => {
        const { data } = await tryReserve({ variables });
        if (!data?.tryReserve) throw new Error('The price could not be worked out. Please try again.');
        return data.tryReserve;
      },
      onChange: setState,
    }),
  );

  const follow = useEffectEvent(() => void askPrice(selection));
  const key = JSON.stringify(selection);
  useEffect(() => follow(), [key]);

  // Not where the request fails: whoever has left by then is told nothing.
  const { error } = state;
  const readRecord = () => void refetch(targets);
  const tell = useEffectEvent((failure: unknown) => {
    void showFailure(failure);
    readRecord();
  });
  useEffect(() => {
    if (error) tell(error);
  }, [error]);

  return { ...state, askPrice, readAgain: readRecord };
};

export type PricePreview = ReturnType<typeof usePricePreview>;
