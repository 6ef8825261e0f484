/*
 * Shows a host's highlights as a horizontal strip of cards with dots beneath, or a loader, a
 * failure or an invitation in their place. `useHighlights` owns the pages and starts the first
 * load itself; the screen only asks for more, from the end of the strip or from the retry button.
 * The position in the strip is kept here and serves the dots alone.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { LEARN_MORE_URL } from '@/data/client/externalPages';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Dots } from '@/ui/carousel/Dots';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { RegularP, SemiBoldM1, SemiBoldM2 } from '@/ui/text/variants';
import { CommunityCard } from './CommunityCard';
import { useHighlights } from './useHighlights';

/** What a host has done for dogs, on cards to share. */
export const CommunityScreen = ({ navigation }: HostScreenProps<'Community'>) => {
  // `highlights` stays undefined until a first page has come, while an empty array means the
  // server answered with none. The two lead to different pages below.
  const { highlights, loading, failed, loadMore } = useHighlights();
  const [inView, setInView] = useState(0);
  // Taken as the distance from one card to the next. On a window 390 wide it is 326, so an offset
  // of 500 gives 500 / 326 = 1.53, rounded to card 2, counted from 0.
  const step = useWindowDimensions().width - 64;

  // Only a failed first page takes over the screen. When a later page fails the cards stay, and
  // reaching the end again repeats the request. A retry clears `failed`, which brings the loader
  // back.
  if (!highlights) {
    if (!failed) return <Loader />;
    return <LoadFailure text="Your highlights couldn’t be loaded." onRetryPress={loadMore} />;
  }

  return (
    <View style={styles.page}>
      <SemiBoldM1 role="heading" style={styles.title}>
        Highlights
      </SemiBoldM1>
      {highlights.length ? (
        <View style={styles.carousel}>
          <FlatList
            horizontal
            showsHorizontalScrollIndicator={false}
            data={highlights}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => <CommunityCard item={item} />}
            ListFooterComponent={loading ? <Loader /> : null}
            onEndReached={loadMore}
            onScroll={({ nativeEvent }) => setInView(Math.round(nativeEvent.contentOffset.x / step))}
            scrollEventThrottle={50}
            style={styles.strip}
            contentContainerStyle={styles.cards}
          />
          <Dots outside count={highlights.length} active={inView} />
        </View>
      ) : (
        <View style={styles.empty}>
          <Icons.DogsPadIcon size={38} color={Palette.lightGray} />
          <SemiBoldM2>No highlights just yet</SemiBoldM2>
          <RegularP align="center">Learn how to get started hosting</RegularP>
          <SecondaryButton
            title="Learn more"
            onPress={() => navigation.navigate('RootWebView', { url: LEARN_MORE_URL })}
          />
        </View>
      )}
    </View>
  );
};

/**
 * `flexGrow: 0` keeps the strip as high as its cards; a scroll view otherwise grows to fill the
 * page and pushes the dots down.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 24, backgroundColor: Palette.white },
  title: { marginBottom: 16, marginHorizontal: 16 },
  carousel: { paddingBottom: 32 },
  strip: { flexGrow: 0 },
  cards: { paddingLeft: 16 },
  empty: { alignItems: 'center', gap: 12, paddingTop: 60, paddingHorizontal: 16 },
});
