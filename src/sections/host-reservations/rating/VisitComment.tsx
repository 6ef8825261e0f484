/*
 * Quotes the host's comment on a guest and, while editing is allowed, offers a button to add or
 * change it. It keeps no state; a press goes straight to the caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { RegularP } from '@/ui/text/variants';

interface VisitCommentProps {
  comment?: string | null;
  canEdit: boolean;
  onEditPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What the host wrote about the guest. */
export const VisitComment = ({ comment, canEdit, onEditPress, style }: VisitCommentProps) => {
  // With neither a text nor a button the view would be empty, yet still take up a gap in the
  // parent's column.
  if (!canEdit && !comment) return null;
  return (
    <View style={[styles.comment, style]}>
      {!!comment && <RegularP>{`"${comment}"`}</RegularP>}
      {canEdit && (
        <SecondaryButton
          size="small"
          title={comment ? 'Edit comment' : 'Add comment'}
          onPress={onEditPress}
          style={styles.button}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  comment: { gap: 12 },
  button: { alignSelf: 'flex-start' },
});
