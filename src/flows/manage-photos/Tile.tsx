/*
 * Draws one photo with a remove button and, where `showInput` asks for it, a caption field
 * beneath. The photo and its caption belong to the caller: each keystroke goes up through
 * `onSaveCaption`, and the field shows the new text once the caller passes the changed `tile` back
 * down. The tile itself remembers just whether the field has the focus.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCroppedImage } from '@/data/rules/images';
import { Palette } from '@/palette';
import { CloseRoundOutlineButton } from '@/ui/buttons/CloseRoundOutlineButton';
import { TextInput } from '@/ui/fields/TextInput';
import { LoadableImage } from '@/ui/images/LoadableImage';
import { Fonts } from '@/ui/text/fonts';
import { Text } from '@/ui/text/Text';
import { SemiBoldS2 } from '@/ui/text/variants';
import { CAPTION_LIMIT, type ManagedPhoto } from './photoList';

interface TileProps {
  tile: ManagedPhoto;
  /** Its position among the photos shown; the first one is the cover. */
  index: number;
  /**
   * Gets no argument, so the caller has to bind the photo that is meant.
   */
  onRemove: () => void;
  /**
   * Runs on each change of the text and not on blur; the caption is already cut to
   * `CAPTION_LIMIT`.
   */
  onSaveCaption: (caption: string, tile: ManagedPhoto) => void;
  showInput: boolean;
}

/** One photo of the list with what can be done to it. */
export const Tile = ({ tile, index, onRemove, onSaveCaption, showInput }: TileProps) => {
  // True while the caption field has the focus: the counter shows then, and the placeholder makes
  // way.
  const [isEdited, setIsEdited] = useState(false);
  // A missing caption becomes an empty string, which keeps the field controlled. A longer one from
  // the record is cut for display: 180 characters show as 150, with "150/150" in the error color.
  // The record keeps its text until the person edits it.
  const caption = (tile.caption ?? '').slice(0, CAPTION_LIMIT);
  // With a caption field the cover, at index 0, takes 70% of the tile and the others 65%; without
  // one the picture fills the tile.
  const pictureHeight = showInput ? (index ? '65%' : '70%') : '100%';

  // `index` counts from 0, the labels from 1: the first photo gets the cover badge and the label
  // "Remove photo 1".
  return (
    <View style={styles.tile}>
      <View style={[styles.picture, { height: pictureHeight }]}>
        <LoadableImage url={getCroppedImage(tile.image, 500) ?? ''} style={styles.image} />
      </View>
      {!index && (
        <View style={styles.cover}>
          <SemiBoldS2>Cover photo</SemiBoldS2>
        </View>
      )}
      <CloseRoundOutlineButton
        aria-label={`Remove photo ${index + 1}`}
        size={28}
        iconSize={14}
        onPress={onRemove}
        style={styles.remove}
      />
      {showInput && (
        <View style={styles.caption}>
          <TextInput
            aria-label={`Caption of photo ${index + 1}`}
            value={caption}
            onChangeText={(text) => onSaveCaption(text.slice(0, CAPTION_LIMIT), tile)}
            maxLength={CAPTION_LIMIT}
            placeholder={isEdited ? undefined : 'Add optional caption…'}
            placeholderTextColor={Palette.mediumGray}
            multiline
            numberOfLines={2}
            submitBehavior="blurAndSubmit"
            returnKeyType="done"
            onFocus={() => setIsEdited(true)}
            onBlur={() => setIsEdited(false)}
            style={styles.input}
          />
          {isEdited && (
            <Text
              size="xs"
              family="SemiBold"
              color={caption.length === CAPTION_LIMIT ? 'alertError500' : undefined}
              style={styles.counter}
            >
              {`${caption.length}/${CAPTION_LIMIT}`}
            </Text>
          )}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  tile: { flex: 1, margin: 4, overflow: 'hidden', borderRadius: 8, backgroundColor: Palette.showWhite },
  // A browser would drag the picture itself.
  picture: { overflow: 'hidden', pointerEvents: 'none' },
  image: { width: '100%', height: '100%' },
  cover: {
    position: 'absolute',
    top: 8,
    left: 8,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: Palette.white,
  },
  remove: { top: 8, right: 8, borderWidth: 0 },
  caption: { flex: 1 },
  input: {
    flex: 1,
    padding: 8,
    fontFamily: Fonts.Regular,
    fontSize: 14,
    lineHeight: 20,
    textAlignVertical: 'top',
  },
  counter: { position: 'absolute', right: 8, bottom: 2 },
});
