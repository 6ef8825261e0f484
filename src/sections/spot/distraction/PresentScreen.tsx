/*
 * Shows one distraction at a spot: the host's answer, the share of guests who noticed it, and
 * their comments. The type in the route picks the settings, which name the texts, the share and
 * the topic of the comments to query. The answer and the share come with the params, while the
 * comments are fetched here.
 */
import { type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import type { SpotPhotosParams } from '@/app/routes/spotPhotos';
import { useSpotComments } from '@/data/operations/reviews/spotReviews';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { Palette } from '@/palette';
import { PrivatePlayBanner } from '@/sections/spot-cards/PrivatePlayBanner';
import { Loader } from '@/ui/feedback/Loader';
import { RegularP, SemiBoldP, SemiBoldS2 } from '@/ui/text/variants';
import { getModalSettingsByType } from '../distractions';
import { PresentIndicatorText } from '../PresentIndicatorText';
import { GuestComments } from './GuestComments';

const Report = ({ caption, children }: { caption: string; children: ReactNode }) => (
  <View style={styles.report}>
    <SemiBoldS2 color="mediumGray">{caption}</SemiBoldS2>
    {children}
  </View>
);

/** What the host and the guests say of one distraction. */
export const PresentScreen = ({ route }: GuestScreenProps<'PresentScreen', SpotPhotosParams>) => {
  const { type, spot } = route.params;
  const topic = getModalSettingsByType(type, spot);
  // The entry settings alone carry isEntry; for other topics it falls back to false and the
  // comments are shown.
  const { title, present, description, percentage, isEntry = false } = topic;
  useHeaderParams({ pageTitle: title });

  // Hooks can't be called conditionally, so this runs for entry too, without a type. GuestComments
  // gets the whole result and loads further pages of two through it.
  const list = useSpotComments({ id: spot.id, type: topic.type, limit: 2, page: 1 });
  // GuestComments has no state for the first load and could say that there are no comments while
  // they are on their way.
  if (list.loading) return <Loader />;

  // A share of 0 is an answer and gets its box; null or undefined leaves the box out. A missing
  // host's answer is put into words instead.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Report caption="HOST REPORTS">
        {present ? (
          <PresentIndicatorText text={present} isDistractionTest={isEntry} />
        ) : (
          <RegularP color="mediumGray">No information provided</RegularP>
        )}
        {!!description && <RegularP>“{description}”</RegularP>}
      </Report>
      {percentage != null && (
        <Report caption="GUEST FEEDBACK">
          <RegularP>
            <SemiBoldP>{percentage}%</SemiBoldP> of guests saw/heard
          </RegularP>
        </Report>
      )}
      {!isEntry && <GuestComments list={list} percentage={percentage} />}
      {(type === 'dogs' || type === 'people') && <PrivatePlayBanner />}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: Palette.white },
  content: { gap: 24, paddingVertical: 24, paddingHorizontal: 16 },
  report: { gap: 8, padding: 16, borderWidth: 1, borderColor: Palette.primaryGreen100, borderRadius: 8 },
});
