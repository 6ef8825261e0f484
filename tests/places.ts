import { fireEvent, screen } from '@testing-library/react-native';
import { placeRequests } from '../server/places';
import type { Records } from '../server/records';

/** The place search of the local server, without the way there. */
export const answerPlaces = (marketplace: Records) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    const url = new URL(address as string);
    const { body } = await placeRequests[`GET ${url.pathname}`]!(marketplace, url, undefined as never);
    return Response.json(body);
  });

/** Types into the place field with that placeholder, and takes the first suggestion. */
export const choosePlace = async (placeholder: string, typed: string, suggestion: RegExp) => {
  const field = screen.getByPlaceholderText(placeholder);
  fireEvent(field, 'focus');
  fireEvent.changeText(field, typed);
  fireEvent.press((await screen.findAllByText(suggestion))[0]!);
};
