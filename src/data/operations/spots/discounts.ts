import { graphqlErrorString } from '@/data/client/errors';
import { useRefetchingMutation } from '@/data/client/refetch';
import { graphql, type VariablesOf } from '@/data/schema/graphql';
import { READ_AGAIN } from '../readAgain';

const CREATE_DISCOUNT = graphql(`
  mutation createDiscount(
    $spotIds: [ID!]!, $code: String!, $amount: Float!, $oneOff: Boolean, $onlyFirstTime: Boolean,
    $expiredAt: ISO8601Date
  ) {
    createDiscount(
      spotIds: $spotIds, code: $code, amount: $amount, oneOff: $oneOff, onlyFirstTime: $onlyFirstTime,
      expiredAt: $expiredAt
    ) {
      amount code error expiredAt id
      urls { href text }
      value
    }
  }
`);

const UPDATE_DISCOUNT = graphql(`
  mutation updateDiscount(
    $id: ID!, $spotIds: [ID], $code: String, $amount: Float!, $oneOff: Boolean,
    $onlyFirstTime: Boolean, $expiredAt: ISO8601Date
  ) {
    updateDiscount(
      id: $id, spotIds: $spotIds, code: $code, amount: $amount, oneOff: $oneOff,
      onlyFirstTime: $onlyFirstTime, expiredAt: $expiredAt
    ) {
      amount code error expiredAt id
      urls { href text }
      value
    }
  }
`);

const DELETE_DISCOUNT = graphql(`
  mutation deleteDiscount($id: ID!) {
    deleteDiscount(id: $id) { id }
  }
`);

export type NewDiscount = VariablesOf<typeof CREATE_DISCOUNT>;
export type DiscountChanges = VariablesOf<typeof UPDATE_DISCOUNT>;

export const useCreateDiscount = () => {
  const [createDiscount, { loading, error }] = useRefetchingMutation(CREATE_DISCOUNT, READ_AGAIN.discounts);
  return { createDiscount, loading, error: graphqlErrorString(error) };
};

export const useUpdateDiscount = () => {
  const [updateDiscount, { loading, error }] = useRefetchingMutation(UPDATE_DISCOUNT, READ_AGAIN.discounts);
  return { updateDiscount, loading, error: graphqlErrorString(error) };
};

export const useDeleteDiscount = () => {
  const [deleteDiscount, { loading, error }] = useRefetchingMutation(DELETE_DISCOUNT, READ_AGAIN.discounts);
  return { deleteDiscount, loading, error: graphqlErrorString(error) };
};
