/*
 * Builds the three ways out of a conversation from the navigation, the role and what is known of
 * the member and the visit.
 */
import type { StackHeaderProps } from '@react-navigation/stack';
import type { ChatReservation, ConversationOptions } from './conversationOptions';

/** Where a conversation leads. Hosts see guests and visits in screens of their own. */
export const chatActions = (
  navigation: StackHeaderProps['navigation'],
  asHost: boolean,
  user: ConversationOptions['user'],
  reservation?: ChatReservation,
) => ({
  openProfile: () => {
    // Guests get a new screen on top of the conversation, while hosts go to a screen nested in
    // another navigator.
    if (asHost) navigation.navigate('GuestView', { screen: 'UserProfile', params: { user } });
    else navigation.push('UserProfile', { user });
  },
  openReservation: () => {
    if (asHost) navigation.navigate('Reservations', { screen: 'Reservation', params: { reservation } });
    else navigation.push('GuestReservation', { reservation });
  },
  // Both roles share this one, and goBack is handed over to run after success.
  report: () =>
    navigation.navigate('Modals', {
      screen: 'Report',
      params: { user, type: 'user', onSuccess: navigation.goBack, successButtonTitle: 'Ok, close' },
    }),
});
