/*
 * Shows a fixed set of quotations from hosts as cards in a carousel, each with a portrait above
 * the words and the name. The content is bundled with the app, so nothing is fetched or awaited
 * here.
 */
import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { Carousel } from '@/ui/carousel/Carousel';
import { SemiBoldP, SemiBoldS1 } from '@/ui/text/variants';

/**
 * The quotation marks are part of the text, as the card adds none.
 */
interface Testimonial {
  portrait: ImageRequireSource;
  quotation: string;
  /**
   * Name and place as shown on the card. It is the React key as well, so one person can't appear
   * twice with the same wording.
   */
  person: string;
}

/**
 * Each require needs a literal path, because the bundler resolves assets at build time; a path put
 * together from an index would not be found. The order here is the order of the cards.
 */
const TESTIMONIALS: readonly Testimonial[] = [
  {
    portrait: require('../../../../assets/host-landing/host-1.jpg'),
    quotation: '“Our back field stood empty for years. Now it pays for the hay, and I wave at happy dogs.”',
    person: 'Marta K., Snohomish, WA',
  },
  {
    portrait: require('../../../../assets/host-landing/host-2.jpg'),
    quotation: '“Guests are kind, leave the place clean and come back. Hosting takes me minutes a week.”',
    person: 'Devin A., Dripping Springs, TX',
  },
  {
    portrait: require('../../../../assets/host-landing/host-3.jpg'),
    quotation: '“I choose the hours. When the family visits, I block the weekend, and that is all.”',
    person: 'Ingrid S., Bainbridge Island, WA',
  },
  {
    portrait: require('../../../../assets/host-landing/host-4.jpg'),
    quotation: '“A rescue dog ran free here for the first time in her life. I will never forget it.”',
    person: 'Paul R., Wimberley, TX',
  },
];

/** What hosts say of hosting. */
export const ReviewsCarousel = () => (
  <Carousel pagination="outside-dots" style={styles.carousel}>
    {TESTIMONIALS.map(({ portrait, quotation, person }) => (
      <View key={person} style={styles.card}>
        <Image accessibilityLabel="" source={portrait} style={styles.portrait} />
        <View style={styles.texts}>
          <SemiBoldP>{quotation}</SemiBoldP>
          <SemiBoldS1 color="primaryGreen500">{person}</SemiBoldS1>
        </View>
      </View>
    ))}
  </Carousel>
);

/**
 * The height is fixed, so long quotations have a limit. Of 440, the bottom margin takes 32 and the
 * portrait 200, which leaves at most 208 for the texts with their padding. What exceeds the card
 * is cut off by overflow, which also rounds the portrait's upper corners.
 */
const styles = StyleSheet.create({
  carousel: { height: 440 },
  card: {
    flex: 1,
    marginBottom: 32,
    overflow: 'hidden',
    marginHorizontal: 16,
    borderRadius: 16,
    backgroundColor: Palette.fogGray,
  },
  portrait: { width: '100%', height: 200 },
  texts: { gap: 12, padding: 16 },
});
