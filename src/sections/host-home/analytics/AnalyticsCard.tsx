/*
 * Draws one bordered card with a heading, a graph and a tip, either for page views or for guest
 * sources. The flag isPageViews picks both the texts and the graph, and the type ties it to the
 * shape of the data, so a graph is handed only entries it can read. The card keeps no state of its
 * own: both presses go to callbacks of its parent.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { textUnderline } from '@/ui/styles/shadows';
import { RegularP, RegularS1, RegularS2, SemiBoldS1, SemiBoldS2 } from '@/ui/text/variants';
import { GuestSourcesPie } from './GuestSourcesPie';
import { GuestViewsGraph } from './GuestViewsGraph';
import type { MonthViews } from './viewsGraph';

/**
 * Checking isPageViews narrows data to what the matching graph takes. The second shape is read
 * from the props of GuestSourcesPie, so it follows them when they change.
 */
type Figure =
  | { isPageViews: true; data?: readonly MonthViews[] | null }
  | { isPageViews: false; data?: Parameters<typeof GuestSourcesPie>[0]['data'] | null };

type AnalyticsCardProps = Figure & { onInfoPress: () => void; onLearnMorePress: () => void };

const TEXTS = {
  views: {
    title: 'Spot pageviews',
    period: 'Last 365 days',
    tip: 'Market your spot to increase traffic and watch it grow.',
  },
  sources: {
    title: 'Guest sources',
    period: 'Last 90 days',
    tip: 'Go where your guests are and market to future guests where most of your current guests are coming from.',
  },
};

const graphOf = (figure: Figure) => {
  // Null, undefined and an empty list all end here, and ?? in the card then puts the "No data
  // available" block in place of the graph. A list whose numbers are all zero still has a length,
  // so it does get its graph.
  if (!figure.data?.length) return undefined;
  return figure.isPageViews ? <GuestViewsGraph data={figure.data} /> : <GuestSourcesPie data={figure.data} />;
};

/** One figure of a spot, with a tip. */
export const AnalyticsCard = ({ onInfoPress, onLearnMorePress, ...figure }: AnalyticsCardProps) => {
  // The flag and the data stay together in figure, which lets graphOf narrow them later.
  const { title, period, tip } = TEXTS[figure.isPageViews ? 'views' : 'sources'];
  return (
    <View style={styles.card}>
      <Row self="stretch" style={styles.heading}>
        <SemiBoldS1 role="heading">{title}</SemiBoldS1>
        <Row self="center" aria-label={`About ${title.toLowerCase()}`} hitSlop={12} onPress={onInfoPress}>
          <Icons.InfoCircleIcon size={20} color={Palette.mediumGray} />
        </Row>
        <RegularP flex={1} align="right" color="mediumGray">
          {period}
        </RegularP>
      </Row>
      {graphOf(figure) ?? (
        <View style={styles.empty}>
          <Icons.AnalyticsBarGraphIcon size={32} color={Palette.lightGray} />
          <RegularS1 color="lightGray">No data available</RegularS1>
        </View>
      )}
      <Row self="stretch" items="flex-start" style={styles.tip}>
        <Icons.BulpIcon />
        <RegularS2 flex={1}>
          <SemiBoldS2>Pro tip:</SemiBoldS2> {tip}{' '}
          <RegularS2 color="primaryGreen500" onPress={onLearnMorePress} style={textUnderline}>
            Learn more
          </RegularS2>
        </RegularS2>
      </Row>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { padding: 15, borderWidth: 1, borderRadius: 10, borderColor: Palette.fogGray },
  heading: { gap: 8, marginBottom: 16 },
  empty: { alignItems: 'center', gap: 8, paddingVertical: 40 },
  tip: { gap: 12, marginTop: 24, paddingTop: 16, borderTopWidth: 1, borderTopColor: Palette.fogGray },
});
