import { useEffect, useEffectEvent, useState } from 'react';
import { graphqlErrorString } from '@/data/client/errors';
import { type RefetchTarget, refetch } from '@/data/client/refetch';
import type { ResultOf, VariablesOf } from '@/data/schema/graphql';
import { showAlert } from '@/platform/alert';
import { type TRY_RESERVE_MUTATION, useTryReserve } from '../documents';
import { createPricePreview, type PricePreviewState } from './pricePreview';
import { usePayingButton } from './usePayingButton';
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

  return { ...state, askPrice, readAgain: () => void refetch(targets) };
};

export type PricePreview = ReturnType<typeof usePricePreview>;

/**
 * The lock of the button that pays that price, and who tells why there is none. The button asks for the price itself:
 * while it is at work, an earlier failure may not matter any more.
 */
export const usePriceButton = (
  { price, loading, error, readAgain }: PricePreview,
  tellRefusal?: (error: unknown) => void,
) => {
  const button = usePayingButton(loading ? undefined : JSON.stringify(price ?? null), tellRefusal);
  const [failure, setFailure] = useState(error);
  if (!button.busy && failure !== error) setFailure(error);

  // Not where the request fails: whoever has left by then is told nothing.
  const tell = useEffectEvent(() => {
    void showFailure(failure);
    readAgain();
  });
  useEffect(() => {
    if (failure) tell();
  }, [failure]);
  return button;
};
