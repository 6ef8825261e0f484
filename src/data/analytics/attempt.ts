import { crashlyticsError } from './crashReports';

/** Runs a step whose failure must not hold up the next ones: it is logged. Tells whether the step worked. */
export const attempt = async (step: () => unknown) => {
  try {
    await step();
    return true;
  } catch (error) {
    crashlyticsError(error);
    return false;
  }
};
