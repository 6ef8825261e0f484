import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { isProd } from '@/data/client/environment';
import { graphqlErrorString } from '@/data/client/errors';
import { graphqlClient } from '@/data/client/graphqlClient';
import { within } from '@/data/client/within';
import { inCents } from '@/data/rules/money';
import { useIsInFront } from '@/flows/navigation/useIsInFront';
import { Palette } from '@/palette';
import { showAlert } from '@/platform/alert';
import { payments } from '@/platform/payments';
import type { CardSheet } from '@/platform/payments/types';
import { QUERY_SETUP_INTENT, useEditPayment } from '../documents';

const NOT_SAVED = 'Your payment method could not be saved. Please try again.';

/** The sheet can't be closed while it waits for an answer. */
const SAVE_LIMIT = 60_000;

const PAGE_GONE =
  'The page that asked for a card has been closed, so nothing was saved. Please close this sheet.';

/** The sheet stays open neither beneath another page nor after its own. */
const leaveWithPage = () => () => payments.dismissCardSheet();

const showFailure = (error: unknown) => showAlert(graphqlErrorString(error) ?? 'Error');
const ignore = () => undefined;

/**
 * The one way to put a card on file. The sheet makes it the account's default card; the server charges it later.
 * Without an amount, as long as a price isn't known, the sheet stays as it was.
 */
export const useCreatePaymentMethod = ({
  primaryButtonLabel = 'Continue',
  amount = 0,
}: { primaryButtonLabel?: string; amount?: number | null } = {}) => {
  const { editPayment } = useEditPayment();
  const isInFront = useIsInFront(useNavigation());
  useFocusEffect(leaveWithPage);

  const saveCard = useCallback(
    async (pmId: string | undefined) => {
      // Each card needs a setup intent of its own.
      const { data } = await graphqlClient.query({
        query: QUERY_SETUP_INTENT,
        fetchPolicy: 'no-cache',
        context: { timeLimit: SAVE_LIMIT },
      });
      if (!pmId || !data?.setupIntent) throw new Error(NOT_SAVED);
      await editPayment({ variables: { pmId, default: true } });
      return data.setupIntent;
    },
    [editPayment],
  );

  const sheet = useMemo<CardSheet>(
    () => ({
      merchantName: 'Fennock, Inc.',
      buttonLabel: primaryButtonLabel,
      buttonColor: Palette.primaryGreen500,
      amount: Math.max(0, inCents(amount)),
      isTest: !isProd,
      saveCard: async (pmId) => {
        if (!isInFront()) throw new Error(PAGE_GONE);
        try {
          return await within(SAVE_LIMIT, saveCard(pmId));
        } catch (error) {
          throw new Error(graphqlErrorString(error) ?? NOT_SAVED);
        }
      },
    }),
    [primaryButtonLabel, amount, saveCard, isInFront],
  );

  // The price may change between the press of a button and the opening of the sheet.
  const newest = useRef(sheet);
  useEffect(() => {
    if (amount === null) return;
    newest.current = sheet;
    payments.prepareCardSheet(sheet).catch(showFailure);
  }, [sheet, amount]);

  /** Tells whether a card was saved. */
  const askForCard = useCallback(
    async () => !!(await payments.presentCardSheet(newest.current).catch(showFailure)),
    [],
  );
  const didTapCheckoutButton = useCallback(
    async (onSuccess: () => void, onFailure: () => void = ignore) => {
      if (await askForCard()) onSuccess();
      else onFailure();
    },
    [askForCard],
  );

  return { didTapCheckoutButton, askForCard };
};
