import {
  defaultFieldResolver,
  type GraphQLField,
  type GraphQLObjectType,
  type GraphQLResolveInfo,
  type GraphQLSchema,
} from 'graphql';
import type { Context } from './context';

type Arguments = Record<string, unknown>;

/** Puts something around the resolver of each field of a type. */
export const wrapFields = <Row = unknown>(
  schema: GraphQLSchema,
  typeName: string,
  wrap: (
    field: GraphQLField<Row, Context>,
    resolve: (row: Row, args: Arguments, context: Context, info: GraphQLResolveInfo) => unknown,
  ) => (row: Row, args: Arguments, context: Context, info: GraphQLResolveInfo) => unknown,
) => {
  const type = schema.getType(typeName) as GraphQLObjectType<Row, Context>;
  // What is resolved of a subscription is its beginning.
  const step = typeName === 'Subscription' ? 'subscribe' : 'resolve';
  for (const field of Object.values(type.getFields())) {
    field[step] = wrap(field, field[step] ?? defaultFieldResolver);
  }
};
