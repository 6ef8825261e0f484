import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';

let look: (() => void) | undefined;
let isUnheard = false;

const doubt = () => {
  if (look) look();
  else isUnheard = true;
};

/** Names who looks whether the session still stands once an answer makes that doubtful, be it one from before. */
export const onSessionDoubt = (listener: () => void) => {
  look = listener;
  if (isUnheard) listener();
  isUnheard = false;
};

/** Passes all answers on as they are. To a session that it doesn't know, a server answers with a refusal or with nothing. */
export const sessionDoubts = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap({
      next: ({ data }) => {
        if (!data || Object.values(data).includes(null)) doubt();
      },
      error: (failure: object) => {
        if ('statusCode' in failure) doubt();
      },
    }),
  ),
);
