/*
 * Shows a scrolling list of marketing tips for a host, built around the host's featured spot. The
 * spot gives the short link to share, the place for the Facebook searches and the promo code, and
 * the user's id is passed along as the link's campaign. A loader stands in until the spots and the
 * link have loaded. The remaining cards open fixed pages and need no spot data.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { TrackEvent } from '@/data/analytics/events';
import { trackHostEvent } from '@/data/analytics/personEvents';
import { send } from '@/data/analytics/send';
import {
  FACEBOOK_SEARCH_URL,
  HOSTS_GROUP_URL,
  NEXTDOOR_URL,
  SPOT_MARKETING_URL,
  SPOT_SIGNS_URL,
} from '@/data/client/externalPages';
import { openOutside } from '@/data/device/openOutside';
import { shareMessage } from '@/data/device/shareMessage';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useHostSpots } from '@/data/operations/spots/hostSpots';
import { useShortUrl } from '@/data/operations/spots/spotLinks';
import { featuredSpot } from '@/data/rules/spots/hostSpots';
import { Palette } from '@/palette';
import { facebook } from '@/platform/facebook';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { Loader } from '@/ui/feedback/Loader';
import { PageTitle } from '@/ui/text/PageTitle';
import { SemiBoldS1 } from '@/ui/text/variants';
import { Card } from './Card';
import { PromoCode } from './PromoCode';
import { SearchItem } from './SearchItem';

/**
 * Goes along with the link in the Facebook share as one text of three lines.
 */
const QUOTE = [
  'I am officially offering a Fennock!',
  'Fennock is a private place where dogs run free, rented by the hour.',
  'Come let your dog play safely without distractions and have the time of their life!',
].join('\n');

/**
 * Serves as part of a button's label, so only the scheme is cut off; a path or a closing slash in
 * the address would stay.
 */
const NEXTDOOR_DOMAIN = NEXTDOOR_URL.replace('https://', '');

/** Ways to bring guests to a host's spot. */
export const MarketingTipsScreen = () => {
  const { spots, loading: loadingSpots } = useHostSpots();
  const { user } = useGetUser();
  const spot = featuredSpot(spots);
  // Called before the early return below, as hooks must run in the same order in each render; with
  // no spot yet the id is an empty string.
  const { url, loading } = useShortUrl(spot?.id ?? '', { source: 'host_mktg_fb', campaign: user?.id });
  if (loadingSpots || loading) return <Loader />;

  // A missing city or state becomes blank text rather than 'undefined'; with no spot at all this
  // is a single space.
  const place = `${spot?.city ?? ''} ${spot?.state ?? ''}`;
  // Returns a handler, so search('dogs') in the JSX only prepares the press. For a spot in
  // Seattle, Washington it opens the search with q=dogs%20Seattle%20Washington; without the
  // encoding, a character such as & in a name would end the query value.
  const search = (term: string) => () =>
    openOutside(`${FACEBOOK_SEARCH_URL}?q=${encodeURIComponent(`${term} ${place}`)}`);

  const shareSpotLink = () => {
    // The button is disabled without a link too; this keeps an empty one from being shared or
    // counted.
    if (!url) return;
    shareMessage(url);
    // Counts the press: it doesn't wait to learn whether the host really shared the link.
    trackHostEvent(TrackEvent.HostLinkCopy);
  };

  // The three cards that use this have a background colour of their own, and the white fill sets
  // the button off from it.
  const pageButton = (title: string, address: string) => (
    <WideButton title={title} onPress={() => openOutside(address)} style={styles.white} />
  );

  // The promo card prefers the code of promoDiscount, then that of the first entry in discounts,
  // and passes an empty string when neither exists. The Facebook share runs inside send and does
  // nothing without a url.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <PageTitle margin={{ bottom: 24 }}>Our top marketing tips to reach more guests</PageTitle>
      <Card
        title="Share your spot link"
        description="Effortlessly spread the word about your spot by sharing the link!"
        url={require('./icons/phone-action-share.png')}
      >
        <Button title="Share spot link" disabled={!url} onPress={shareSpotLink} />
      </Card>
      <Card
        title="Share on Facebook"
        description="This is a quick and easy way to generate awareness for your new spot!"
        url={require('./icons/facebook-logo.png')}
        titleColor="facebookTextColor"
        backgroundColor={Palette.facebookBackground}
      >
        <Button
          title="Share now"
          disabled={!url}
          onPress={() => void send(() => url && facebook.shareLink(url, QUOTE))}
          style={styles.blue}
        />
      </Card>
      <Card
        title="Join local Facebook groups of dog owners in your area"
        description="Engaging in local groups is one of the best ways to reach guests."
        url={require('./icons/job-search-team-man.png')}
        titleColor="facebookTextColor"
      >
        <SemiBoldS1 color="mediumGray" margin={{ bottom: 12 }}>
          Tap to search on Facebook
        </SemiBoldS1>
        <SearchItem text={`Dogs  ${place}`} onPress={search('dogs')} />
        <SearchItem text={`Community ${place}`} onPress={search('community')} />
      </Card>
      <Card
        title="Add signs for your spot"
        description="Signs are a great way to notify local dog parents of a new spot in the area."
        url={require('./icons/real-estate-sign-sold.png')}
        backgroundColor={Palette.honeyDew}
      >
        {pageButton('How to order', SPOT_SIGNS_URL)}
      </Card>
      <Card
        title="Offer first visit discounts"
        description="Offer $5 off to first time Fennock guests by sharing your promo code:"
        url={require('./icons/tag-dollar.png')}
        titleColor="secondaryBlue700"
        backgroundColor="#F0F2FC"
      >
        <PromoCode code={spot?.promoDiscount?.code ?? spot?.discounts?.[0]?.code ?? ''} />
      </Card>
      <Card
        title="Share your spot on Nextdoor"
        description="Nextdoor is a great way to reach local dog owners looking for spaces to play!"
        url={require('./icons/nextdoor.png')}
        titleColor="#006142"
      >
        <Button title={`Go to ${NEXTDOOR_DOMAIN}`} onPress={() => openOutside(NEXTDOOR_URL)} />
      </Card>
      <Card
        title="Join our private Facebook group for hosts"
        description="Connect with other hosts and share tips. All hosts are welcome!"
        url={require('./icons/multiple-users.png')}
        titleColor="facebookTextColor"
        backgroundColor={Palette.facebookBackground}
      >
        {pageButton('Join group', HOSTS_GROUP_URL)}
      </Card>
      <Card
        title="Read our blog article"
        description="Learn more tips on how to market your spot."
        url={require('./icons/read-light-idea.png')}
        backgroundColor={Palette.showWhite}
      >
        {pageButton('Read now', SPOT_MARKETING_URL)}
      </Card>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { paddingHorizontal: 16, paddingVertical: 32 },
  white: { backgroundColor: Palette.white },
  blue: { backgroundColor: Palette.secondaryBlue500 },
});
