/*
 * Cancels, refunds and edits a visit. The three hooks differ only in their mutation: each passes
 * the same `READ_AGAIN.visitChange` to `useRefetchingMutation`, so a change to that entry reaches
 * all of them. Variables are given when the returned function is called.
 */
import { useRefetchingMutation } from '@/data/client/refetch';
import { EXTRA_FRAGMENT } from '@/data/schema/fragments';
import { graphql } from '@/data/schema/graphql';
import { READ_AGAIN } from '../readAgain';

/**
 * The visit can be named by `id` or by `code`, and the types demand neither; the refund and the
 * edit below insist on the id.
 */
const CANCEL_RESERVATION = graphql(`
  mutation cancelReservation($id: ID, $code: String, $details: String) {
    cancelReservation(id: $id, code: $code, details: $details) { id status fullRefund }
  }
`);

const REFUND_RESERVATION = graphql(`
  mutation refundReservation($id: ID!, $details: String) {
    refundReservation(id: $id, details: $details) { id status fullRefund }
  }
`);

/**
 * The fragment has to be in the array as well as spread in the text, or `BaseExtra` would be
 * unknown to the operation.
 */
const EDIT_RESERVATION = graphql(
  `
    mutation editReservation(
      $id: ID!, $date: String, $time: Float, $length: Float, $quantity: Int, $note: String,
      $existedExtraIds: [ID], $newExtraIds: [ID], $pmId: String
    ) {
      editReservation(
        id: $id, date: $date, length: $length, quantity: $quantity, note: $note, time: $time,
        existedExtraIds: $existedExtraIds, newExtraIds: $newExtraIds, pmId: $pmId
      ) {
        id date time length quantity note guestNote hostNote
        extras { ...BaseExtra }
      }
    }
  `,
  [EXTRA_FRAGMENT],
);

export const useCancelReservation = () => {
  const [cancelReservation, { loading, error }] = useRefetchingMutation(
    CANCEL_RESERVATION,
    READ_AGAIN.visitChange,
  );
  return { cancelReservation, loading, error };
};

export const useRefundReservation = () => {
  const [refundReservation, { loading, error }] = useRefetchingMutation(
    REFUND_RESERVATION,
    READ_AGAIN.visitChange,
  );
  return { refundReservation, loading, error };
};

export const useEditReservation = () => {
  const [editReservation, { loading, error }] = useRefetchingMutation(
    EDIT_RESERVATION,
    READ_AGAIN.visitChange,
  );
  return { editReservation, loading, error };
};
