/*
 * Lays out a guest's comment beside a quote icon, with the name and date on one line and the text
 * under it. A fragment joins the two texts, so the row gets two children: icon and text.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { FragmentOf } from '@/data/schema/graphql';
import type { REVIEW_COMMENT_FRAGMENT } from '@/data/schema/fragments';
import { Icons } from '@/icons/Icons';
import { formatDateCommentCard } from '@/sections/reviews/reviewDates';
import { IconTitleStart } from '@/ui/rows/IconTitleStart';
import { RegularS1, SemiBoldS1 } from '@/ui/text/variants';

interface CommentProps {
  /**
   * Typed by the GraphQL fragment, so a field must be selected there before it can be shown here.
   * Without providedBy the line holds just the date.
   */
  comment: FragmentOf<typeof REVIEW_COMMENT_FRAGMENT>;
  style?: StyleProp<ViewStyle>;
}

/** What one guest wrote about one topic. */
export const Comment = ({ comment, style }: CommentProps) => (
  <IconTitleStart style={style}>
    <Icons.CommentQuoteIcon />
    <>
      <SemiBoldS1>
        {comment.providedBy?.nameAndInitial}{' '}
        <RegularS1 color="mediumGray">· {formatDateCommentCard(comment)}</RegularS1>
      </SemiBoldS1>
      <RegularS1 style={styles.text}>{comment.comment}</RegularS1>
    </>
  </IconTitleStart>
);

const styles = StyleSheet.create({ text: { marginTop: 4 } });
