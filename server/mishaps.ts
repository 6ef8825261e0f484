import { RefusedError } from './refusal';
import type { Context } from './schema';

/** A request fails, or it is done but its answer never reaches the client. */
export type Mishap = 'failure' | 'lost answer';

type Resolver<Args, Result> = (parent: unknown, args: Args, context: Context) => Result;

/** Lets what was arranged in `marketplace.mishaps` under that name happen to the next request, once. */
export const withMishaps =
  <Args, Result>(name: string, resolve: Resolver<Args, Result>): Resolver<Args, Result> =>
  (parent, args, context) => {
    const { mishaps } = context.marketplace;
    const mishap = mishaps.get(name);
    mishaps.delete(name);
    if (mishap === 'failure') throw new RefusedError('Something went wrong. Please try again.');
    const result = resolve(parent, args, context);
    if (mishap === 'lost answer') context.hangUp?.();
    return result;
  };
