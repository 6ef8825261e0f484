/*
 * Draws one highlight as a card in one of two faces: a guest's thanks over a photo when it comes
 * from a review, otherwise a count of dogs with their pictures. CommunityCard picks the face,
 * sizes the card from the window and puts the share button beneath. The column layout in the
 * styles decides what gives way when the height is short.
 */
import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { dayjs } from '@/data/rules/dayjs';
import { Palette } from '@/palette';
import { LoadableImage } from '@/ui/images/LoadableImage';
import { SmallLogo } from '@/ui/images/SmallLogo';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import type { ColorName } from '@/ui/styles/colors';
import { cardShadowStyle } from '@/ui/styles/shadows';
import { Text } from '@/ui/text/Text';
import { MediumM1, MediumM2 } from '@/ui/text/variants';
import { ShareHighlightButton } from './ShareHighlightButton';
import type { Highlight } from './useHighlights';

/** The product's name as its pictures carry it. */
const FennockTitle = () => (
  <Text size="m1" family="Bold" color="white">
    Fennock
  </Text>
);

/**
 * Without a date the text stays in place but empty. The format gives the day without a leading
 * zero, the month in full and a four-digit year.
 */
const HighlightDate = ({ date, color }: { date?: string | null; color: ColorName }) => (
  <Text size="xs" family="SemiBold" color={color}>
    {date && dayjs(date).format('D MMMM YYYY')}
  </Text>
);

/** A guest's thanks over a photo of the spot. */
const ThankYou = ({ item: { images, createdAt, firstname } }: { item: Highlight }) => (
  <>
    {images?.[0] && (
      <View style={styles.background}>
        <LoadableImage url={images[0]} style={StyleSheet.absoluteFill} />
        <View style={styles.shade} />
      </View>
    )}
    <HighlightDate date={createdAt} color="white" />
    <FennockTitle />
    <View style={styles.room} />
    <MediumM2 align="center" color="white" margin={{ bottom: 16 }}>
      {`Thank you for providing a space for ${firstname ? `${firstname}’s` : 'our'} dogs!`}
    </MediumM2>
  </>
);

/**
 * The 8 added for a row is the bottom margin of a face in the styles. The two must change
 * together, or rows would be cut through.
 */
const FACE = 48;
const FACE_ROW = FACE + 8;

/** As many rows of faces as there is room for. */
const Faces = ({ urls }: { urls: Highlight['images'] }) => {
  // Starts at 0, so no face shows until the layout has been measured. After that the height is
  // rounded down to whole rows: with 130 to spare, 130 / 56 gives 2 rows and a limit of 112, and
  // the rest is clipped.
  const [room, setRoom] = useState(0);
  return (
    <View style={styles.faces} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
      <Row
        self="center"
        content="center"
        wrap
        style={{ overflow: 'hidden', maxHeight: Math.floor(room / FACE_ROW) * FACE_ROW }}
      >
        {urls?.map((url, index) => (
          <UserAvatar key={index} size={FACE} url={url} style={styles.face} />
        ))}
      </Row>
    </View>
  );
};

/**
 * A count of 1 has a sentence of its own, and a missing count reads as "many", while 0 is shown as
 * a number. The two gaps start at 32 and 68 and may shrink, so on a low card they give up their
 * height before the words do.
 */
const DogsCount = ({ item: { images, createdAt, dogsCount } }: { item: Highlight }) => (
  <>
    <HighlightDate date={createdAt} color="mediumGray" />
    <SmallLogo />
    <View style={[styles.gap, { flexBasis: 32 }]} />
    <MediumM1 align="center">
      {dogsCount === 1
        ? 'You made your first dog happier! 🐶'
        : `You've made ${dogsCount ?? 'many'} dogs happier! 🐶`}
    </MediumM1>
    <View style={[styles.gap, { flexBasis: 68 }]} />
    <Faces urls={images} />
  </>
);

/** One highlight, to look at and to share. */
export const CommunityCard = memo(({ item }: { item: Highlight }) => {
  // The card follows the window: at 400 by 800 it is 320 wide and 448 high.
  const { width, height } = useWindowDimensions();
  // Both faces are defined outside the component, so a new render keeps the same one mounted. The
  // memo around it skips renders for as long as item is the same object.
  const Content: (props: { item: Highlight }) => ReactNode = item.fromReview ? ThankYou : DogsCount;
  return (
    <View style={[styles.card, { width: width - 80, height: height * 0.56 }]}>
      <View style={[styles.content, !item.fromReview && styles.plain]}>
        <Content item={item} />
        <ShareHighlightButton id={item.id} />
      </View>
    </View>
  );
});
// The arrow function inside memo has no name of its own, so this gives the card one in React's
// developer tools.
CommunityCard.displayName = 'CommunityCard';

/**
 * In the card's style list plain comes after content, so its white and its gap of 0 win over the
 * green and the 8. The room style takes the free height in a thank-you and thereby pushes the
 * sentence to the bottom.
 */
const styles = StyleSheet.create({
  card: {
    ...cardShadowStyle,
    marginRight: 16,
    marginVertical: 4,
    borderRadius: 12,
    backgroundColor: Palette.white,
  },
  content: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    overflow: 'hidden',
    padding: 24,
    borderRadius: 12,
    backgroundColor: Palette.primaryGreen700,
  },
  plain: { gap: 0, backgroundColor: Palette.white },
  background: { ...StyleSheet.absoluteFill, overflow: 'hidden', borderRadius: 10 },
  // White words must be readable over any photo.
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  room: { flex: 1 },
  // On a small phone the texts come first.
  gap: { flexShrink: 1 },
  faces: { flexGrow: 1, flexBasis: FACE_ROW },
  face: { marginRight: 4, marginBottom: 8 },
});
