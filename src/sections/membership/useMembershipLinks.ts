/*
 * Gathers the ways out of the membership pages as ready press handlers, all through one navigation
 * object: web pages by their address, the support request with the caller's details, and the chat.
 */
import { useNavigation } from '@react-navigation/native';
import { GUEST_ROAMCARD_URL, PRIVACY_POLICY_URL, TERMS_SERVICE_URL } from '@/data/client/externalPages';
import type { GuestRoamcardParams } from '@/app/routes/membership';
import type { GuestScreenProps } from '@/app/routes/screenProps';

/**
 * Follows the hook's result, so a link added there is in the type too.
 */
export type MembershipLinks = ReturnType<typeof useMembershipLinks>;

/** What the membership pages open beside the membership itself. `request` tells support where a guest comes from. */
export const useMembershipLinks = (request: { createdFrom: string; subscriptionId?: string }) => {
  const navigation = useNavigation<GuestScreenProps<'RoamcardStart', GuestRoamcardParams>['navigation']>();
  // Returns a handler instead of navigating, so building the object below opens nothing.
  const openPage = (url: string) => () => navigation.navigate('RootWebView', { url });
  return {
    openPrivacyPolicy: openPage(PRIVACY_POLICY_URL),
    openTermsService: openPage(TERMS_SERVICE_URL),
    openFAQ: openPage(GUEST_ROAMCARD_URL),
    openMail: () => navigation.navigate('CareRequest', request),
    openInstantHelp: () => navigation.navigate('ChatBotWebView'),
  };
};
