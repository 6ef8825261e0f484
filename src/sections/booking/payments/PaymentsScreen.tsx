/*
 * Lists the guest's payment methods and lets them add, remove or choose a default. Changes to
 * saved methods go through one lock, whose busy state replaces the list with a loader, and end in
 * a flash message or an alert. Adding goes through a lock of its own and leaves the screen in
 * place. When the route brings a card error, a banner explains it until the guest starts to add a
 * method.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PaymentsParams } from '@/app/routes/booking';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { graphqlErrorString } from '@/data/client/errors';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { showAlert } from '@/platform/alert';
import { Button } from '@/ui/buttons/Button';
import { Loader } from '@/ui/feedback/Loader';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { BoldP, RegularP, RegularS1 } from '@/ui/text/variants';
import { useRemovePayment, useUpdatedPaymentMethod } from '../documents';
import { cardErrorText } from './cardTexts';
import { type PaymentMethod, PaymentMethodRow } from './PaymentMethodRow';
import { useCreatePaymentMethod } from './useCreatePaymentMethod';

const showFailure = (error: unknown) => showAlert(JSON.stringify(graphqlErrorString(error)));

/** The guest's saved payment methods. A booking that failed on the card leads here. */
export const PaymentsScreen = ({ route }: GuestScreenProps<'Payments', PaymentsParams>) => {
  // The screen can be opened without any params, and then shows no banner.
  const { cardError, errorMessage } = route.params ?? {};
  const { bottom } = useSafeAreaInsets();
  const { user, loading, error } = useGetUser();
  const { removePayment } = useRemovePayment();
  const { updatedPaymentMethod } = useUpdatedPaymentMethod();
  const { busy, run } = useOneAtATime(showFailure);
  // Its busy state isn't read, so the list stays up behind the card sheet. The header and the
  // empty list share this lock, and a second press during an attempt does nothing.
  const { run: runAdding } = useOneAtATime();
  const { didTapCheckoutButton } = useCreatePaymentMethod({ primaryButtonLabel: 'Add' });
  const showFlashMessage = useFlashMessage();
  // Takes the route's value on first render only; after that it is local, so that adding a method
  // can hide the banner.
  const [showError, setShowError] = useState(cardError);
  // Also empty while the user isn't there yet, which is why the returns for loading and failure
  // must come before the list.
  const cards = user?.cards ?? [];

  const addMethod = () => {
    setShowError(false);
    void runAdding(() => didTapCheckoutButton(() => undefined));
  };
  useHeaderParams({ pageTitle: 'Payment methods', onAddPress: addMethod });

  // Shared by removing and setting the default, so the two can't overlap.
  const change = (send: () => Promise<unknown>, description: string) =>
    void run(async () => {
      // A failure throws here, which skips the success message and leaves the error to
      // showFailure.
      await send();
      showFlashMessage({ type: 'success', description });
    });

  const remove = (method: PaymentMethod) => {
    // Checked before the default: a guest with a single card is told to add another, whether or
    // not it is the default.
    if (cards.length === 1) {
      return showAlert(
        'Error',
        'We require at least one valid payment method. Please add another valid payment method before removing this payment method.',
      );
    }
    // MethodMenu doesn't offer Remove for a default method; this holds the same rule for any other
    // caller.
    if (method.default) {
      return showAlert(
        'Error',
        'You can not delete default card. Add another payment method as defualt and delete this one.',
      );
    }
    change(() => removePayment({ variables: { pmId: method.id } }), 'Payment method removed successfully');
  };

  // Sends just the id and the flag; nothing here touches the method that was the default until
  // now.
  const makeDefault = ({ id }: PaymentMethod) =>
    change(
      () => updatedPaymentMethod({ variables: { id, default: true } }),
      'Default payment method changed successfully',
    );

  // Takes the whole list away during a change, so no row can be pressed with outdated data. The
  // header's add button is set above this return and isn't affected by it.
  if (loading || busy) return <Loader />;
  // No answer must not look like no cards.
  if (error && !user) return <LoaderScreen error={error} crashReport="Payment methods" />;
  // Reached with an error too if a user is at hand: cards already known are still shown.
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}
    >
      {showError && (
        <View role="alert" style={styles.failure}>
          <Icons.WarningIcon color={Palette.alertError500} />
          <View style={styles.failureTexts}>
            <BoldP>Your payment method failed</BoldP>
            <RegularS1>{cardErrorText(errorMessage)}</RegularS1>
          </View>
        </View>
      )}
      {cards.map((method) => (
        <PaymentMethodRow
          key={method.id}
          method={method}
          onDefaultPress={() => makeDefault(method)}
          onRemovePress={() => remove(method)}
        />
      ))}
      {!cards.length && (
        <View style={styles.empty}>
          <Icons.CardsIcon size={120} />
          <RegularP align="center">You haven’t added any payment methods yet.</RegularP>
          <Button title="Add payment method" onPress={addMethod} />
        </View>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16 },
  failure: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Palette.alertError100,
  },
  failureTexts: { flex: 1, gap: 4 },
  empty: { alignItems: 'center', gap: 24, paddingTop: 48 },
});
