/*
 * Lays out one tip as a bordered row: a picture first, and beside it the title, the description
 * and whatever children the caller passes.
 */
import type { PropsWithChildren } from 'react';
import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import type { ColorName } from '@/ui/styles/colors';
import { RegularS1, SemiBoldM2 } from '@/ui/text/variants';

interface CardProps extends PropsWithChildren {
  title: string;
  description: string;
  /** The picture. */
  url: ImageRequireSource;
  titleColor?: ColorName;
  /**
   * Any colour string, such as '#F0F2FC'; left out, the card has no fill and the page shows
   * through.
   */
  backgroundColor?: string;
}

/** One way to find guests, with the buttons for it. */
export const Card = ({ title, description, url, titleColor, backgroundColor, children }: CardProps) => (
  <Row self="stretch" items="flex-start" style={[styles.card, { backgroundColor }]}>
    <Image accessibilityLabel="" source={url} style={styles.picture} />
    <View style={styles.content}>
      <SemiBoldM2 color={titleColor} margin={{ bottom: 8 }}>
        {title}
      </SemiBoldM2>
      <RegularS1 margin={{ bottom: 16 }}>{description}</RegularS1>
      {children}
    </View>
  </Row>
);

/**
 * The content takes the width that the picture of 48 leaves, so long text wraps inside the card.
 */
const styles = StyleSheet.create({
  card: {
    gap: 16,
    marginBottom: 16,
    paddingHorizontal: 16,
    paddingVertical: 20,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Palette.fogGray,
  },
  picture: { width: 48, height: 48 },
  content: { flex: 1 },
});
