import { act } from '@testing-library/react-native';

/** A sheet that asks takes an answer only once a person may have read the question. */
export const readQuestion = () => act(() => new Promise((resolve) => setTimeout(resolve, 1050)));
