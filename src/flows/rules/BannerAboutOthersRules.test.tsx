/*
 * Checks for both sides that the banner asks about the right people and that its link opens their
 * rules.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ModalsName } from '../named-modals/ModalsName';
import { MultiModalProvider } from '../named-modals/MultiModalProvider';
import { BannerAboutOthersRules } from './BannerAboutOthersRules';

test.each([
  [ModalsName.HostRules, 'Do hosts have to follow any rules?', 'Safety rules for hosts'],
  [ModalsName.GuestRules, 'Do guests have to follow any rules?', 'Safety rules for guests'],
] as const)('the banner about %s leads to their rules', (bannerAbout, question, title) => {
  // The provider is needed for the link to work: the banner only asks for a sheet by name, and
  // does not render it.
  render(<BannerAboutOthersRules bannerAbout={bannerAbout} />, { wrapper: MultiModalProvider });
  expect(screen.getByText(question)).toBeTruthy();
  fireEvent.press(screen.getByText('here.'));
  expect(screen.getByText(title)).toBeTruthy();
});
