/*
 * Shows the stars, comment, pictures and private note as they stand in the stepper's state, and
 * hands the review in. Each section leads back to its own step for changes. Submitting first saves
 * pictures that were taken out, then submits the draft, then leaves the wizard for the
 * reservation. An upload and a submission are tracked apart, and either one keeps the button busy.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { GuestReviewParams } from '@/app/routes/guestReview';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { trackAmplitudeEvent } from '@/data/analytics/track';
import { DONE_FOR_GOOD } from '@/data/client/useOneAtATime';
import { getCroppedImage } from '@/data/rules/images';
import { leadOn } from '@/flows/navigation/leadOn';
import { unmountStack } from '@/flows/navigation/stacks';
import { useStepNavigate, useStepperState } from '@/flows/stepper/stepperContext';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { StarLine } from '@/ui/badges/StarLine';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { Divider } from '@/ui/layout/Divider';
import { RegularP } from '@/ui/text/variants';
import { useReviewPhotos } from '../photos/useReviewPhotos';
import type { ReviewState } from '../reviewState';
import type { ReviewStepProps } from '../reviewStep';
import { IconTitleEdit } from './IconTitleEdit';
import { PreviewComment } from './PreviewComment';

/**
 * `void` makes the function return nothing. It is passed to `useEffect` directly, which would take
 * a returned value for a cleanup function.
 */
const reportSuccess = () => void trackAmplitudeEvent('guestreviewspotsuccess');

/** The review as it will be handed in. */
export const PreviewScreen = (props: ReviewStepProps) => {
  const { reservation, draft, lock } = props;
  const navigation = useNavigation<GuestScreenProps<'Review', GuestReviewParams>['navigation']>();
  const { rating, comment, note } = useStepperState<ReviewState>();
  // The same hook as in the pictures step, over the same `uploads`, so an upload that was begun
  // there shows here as `uploading`.
  const { photos, kept, uploading, savePhotos } = useReviewPhotos(props);
  const editStep = useStepNavigate();
  useEffect(reportSuccess, []);

  // Runs under the lock that the steps share, and the button is busy for as long as the lock is.
  const submit = () =>
    lock.run(async () => {
      // A removal is only a mark in the wizard if the guest skipped the pictures step. With three
      // pictures and one taken out, 2 < 3, so the marks are sent now. This has to come before the
      // submission, which carries only the comment and the note.
      if (kept.length < photos.length) await savePhotos();
      // If this is rejected, nothing below runs: the guest stays on the preview, with the entries
      // still in the stepper's state.
      await draft.submit({ comment, note });
      leadOn(navigation, () => {
        // The guest is led to the reservation first, and then the wizard's stack is removed, so
        // that going back doesn't end in a review that was already handed in.
        navigation.navigate('GuestReservation', { reservation, open_from: 'review' });
        unmountStack(navigation, 'SpotReview');
      });
      reportSuccess();
      // Reached only after the review has been accepted. A failure above leaves without this
      // value.
      return DONE_FOR_GOOD;
    });

  // In the button's title the upload comes first: it reads "Uploading..." even if a submission is
  // pending as well. During a submission alone the title stays and only `loading` is on.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.page}>
        <IconTitleEdit id="comment" icon={<Icons.StarCheckIcon />} title="Your public review" />
        <StarLine size={16} rating={rating} />
        <PreviewComment text={comment} />
        <Divider color="softGray" />
        <IconTitleEdit
          id="photos"
          icon={<Icons.PhotoIcon />}
          title={`Your public pictures (${kept.length})`}
        />
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pictures}>
          {kept.map(({ id, imageAws }) => (
            <Image
              key={id}
              accessibilityLabel=""
              source={getCroppedImage(imageAws, 160)}
              contentFit="cover"
              style={styles.picture}
            />
          ))}
          <Pressable
            role="button"
            aria-label="Add pictures"
            onPress={() => editStep('photos')}
            style={styles.picture}
          >
            <Icons.AddCircleIcon />
          </Pressable>
        </ScrollView>
        <Divider color="softGray" />
        <IconTitleEdit id="note" icon={<Icons.CommentQuoteIcon />} title="Your private note to host" />
        <RegularP>{note}</RegularP>
      </ScrollView>
      <FooterButton
        title={uploading ? 'Uploading...' : 'Submit review'}
        loading={uploading || lock.busy}
        onPress={() => void submit()}
      />
    </View>
  );
};

/**
 * `picture` serves both the thumbnails and the button that adds one, which keeps the row even.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { gap: 16, paddingVertical: 24, paddingHorizontal: 16 },
  pictures: { gap: 8 },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    height: 80,
    borderRadius: 8,
    backgroundColor: Palette.showWhite,
  },
});
