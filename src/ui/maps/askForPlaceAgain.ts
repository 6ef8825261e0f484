import { showAlert } from '@/platform/alert';

/** For an address that nobody can say the place of. */
export const askForPlaceAgain = () =>
  showAlert('Error', 'The address could not be looked up. Please choose it again.');
