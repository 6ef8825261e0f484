/*
 * Checks which address each picture component hands to the image view, and when the spinner covers
 * a picture.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import type { ReactElement } from 'react';
import { DogImage } from './DogImage';
import { LoadableImage } from './LoadableImage';
import { LoadablePlaceholderImage } from './LoadablePlaceholderImage';
import { SpotImage } from './SpotImage';
import { UserAvatar } from './UserAvatar';

const url = 'https://images.fennock.example/rex.jpg';
/**
 * The address expected for a smaller copy: `cropped(64)` has "fit-in/0x64" before the file name.
 * 450 is the height when the component names none.
 */
const cropped = (height: number) => `https://images.fennock.example/fit-in/0x${height}/rex.jpg`;

test.each<[string, () => ReactElement, string | undefined]>([
  ['a spot with a thumbnail', () => <SpotImage spot={{ thumbPhoto: url, photos: [{ image: '1' }] }} />, url],
  ['a spot with photos', () => <SpotImage cropped spot={{ photos: [{ image: url }] }} />, cropped(450)],
  ['a spot without any', () => <SpotImage spot={{ thumbPhoto: null, photos: [] }} />, undefined],
  ['a dog', () => <DogImage dog={{ photos: [{ image: url }] }} />, url],
  ['an empty address', () => <LoadablePlaceholderImage cropped uri="" />, undefined],
  ['a person', () => <UserAvatar size={32} url={url} />, cropped(64)],
])('%s shows its picture', (_, draw, source) => {
  render(draw());
  // A placeholder draws no `Image`, so the query gives null and `?.` turns that into the undefined
  // of the table.
  expect(screen.UNSAFE_queryByType(Image)?.props.source).toBe(source);
});

test('a picture is covered by a spinner until its loading has ended, and again for another address', () => {
  const { rerender } = render(<LoadableImage url={url} />);
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  fireEvent(screen.UNSAFE_getByType(Image), 'loadEnd');
  expect(screen.queryByLabelText('Loading')).toBeNull();
  // The component remembers the address whose loading ended, not a mere flag, so a new address
  // brings the spinner back without a reset.
  rerender(<LoadableImage url="https://images.fennock.example/fido.jpg" />);
  expect(screen.getByLabelText('Loading')).toBeTruthy();
});
