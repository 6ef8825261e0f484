/*
 * Asks for the two answers that a guest's record may lack: how they first heard of the service,
 * and their consent to the terms. Each block is rendered only while `user` has no value for it, so
 * a guest with both sees nothing here. The answers are held in `checkout`, while the parent
 * decides through `showMissing` when gaps are marked and passes `places` to find each block on the
 * page.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { INCLUSION_POLICY_URL, TERMS_SERVICE_URL, WAIVER_RELEASE_URL } from '@/data/client/externalPages';
import { FirstHearInput } from '@/flows/first-hear/FirstHearInput';
import { Palette } from '@/palette';
import { CheckBox } from '@/ui/fields/CheckBox';
import { FieldErrorStatus } from '@/ui/fields/FieldErrorStatus';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { Text } from '@/ui/text/Text';
import { RegularS1 } from '@/ui/text/variants';
import type { Question } from './useBookButton';
import type { Checkout } from './useCheckout';

/** A link within a text, of that text's size. */
const PageLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Text color="primaryGreen500" onPress={onPress}>
    {title}
  </Text>
);

interface CheckoutQuestionsProps {
  checkout: Checkout;
  /** Marks what is still missing. */
  showMissing: boolean;
  openPage: (url: string) => void;
  /**
   * Each ref goes on the outer view of its question's block, so it has no view to point to while
   * that question isn't rendered.
   */
  places: Record<Question, Ref<View>>;
}

/** What a guest is asked once, before the first booking. */
export const CheckoutQuestions = ({ checkout, showMissing, openPage, places }: CheckoutQuestionsProps) => {
  const { user, hear, tosAgree, setTosAgree } = checkout;
  // The guest's record decides whether the question is shown, the input's current value whether it
  // counts as answered. While `showMissing` is false, an empty answer gets neither border nor
  // text.
  const isAnswerMissing = showMissing && !hear.input.firstHear;
  return (
    <>
      {!user?.firstHear && (
        <View ref={places.firstHear}>
          <FieldLabel>How did you first hear about Fennock?*</FieldLabel>
          <FirstHearInput {...hear.input} wrapperStyle={isAnswerMissing && styles.missing} />
          <FieldErrorStatus text={isAnswerMissing ? REQUIRED : undefined} style={styles.error} />
        </View>
      )}
      {!user?.tosAgree && (
        <View ref={places.terms}>
          <View style={styles.terms}>
            <CheckBox aria-label="I agree to the terms" checked={tosAgree} onChecked={setTosAgree} />
            <RegularS1 flex={1}>
              Please read and agree to our{' '}
              <PageLink title="Inclusion Policy" onPress={() => openPage(INCLUSION_POLICY_URL)} />,{' '}
              <PageLink title="Waiver and Release" onPress={() => openPage(WAIVER_RELEASE_URL)} /> and{' '}
              <PageLink title="Terms of Service" onPress={() => openPage(TERMS_SERVICE_URL)} />
            </RegularS1>
          </View>
          <FieldErrorStatus text={showMissing && !tosAgree ? REQUIRED : undefined} style={styles.error} />
        </View>
      )}
    </>
  );
};

/**
 * Can stand below the component that uses it, because it is read when the component renders, after
 * the whole module has been evaluated.
 */
const REQUIRED = 'This is required';

const styles = StyleSheet.create({
  missing: { borderWidth: 1, borderRadius: 4, borderColor: Palette.alertError200 },
  terms: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Palette.primaryGreen500,
  },
  error: { marginTop: 4 },
});
