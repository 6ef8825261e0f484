/*
 * Offers a text field of several lines for details about an answer, kept in the wizard's state
 * under its own key.
 */
import { Field } from '@/ui/fields/Field';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import type { CommentKey } from './answers';
import { useAnswer } from './useAnswer';

interface CommentFieldProps {
  /** The comment's key. */
  id: CommentKey;
  placeholder: string;
}

/** Asks for more about an answer. */
export const CommentField = ({ id, placeholder }: CommentFieldProps) => {
  // The text is stored apart from the answer it explains, and each change is written at once, not
  // on leaving the field.
  const [comment, setComment] = useAnswer(id);
  return (
    <>
      <FieldLabel>Please tell us more...</FieldLabel>
      <Field
        multiline
        aria-label="Please tell us more..."
        value={comment}
        onChangeText={setComment}
        placeholder={placeholder}
        style={{ height: 96 }}
      />
    </>
  );
};
