import { isDev } from '../client/environment';

/** Writes a failure to the log while developing. */
export const showErrorDevEnv = (error?: { message?: string } | null, label = 'Error'): void => {
  if (isDev && error) console.log(label, error.message);
};
