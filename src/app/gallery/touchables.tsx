/*
 * Lays out tabs, message cards, dots, dashed texts, a double-tap area, tooltip arrows and the
 * social media widget on one scrolling page. Two pieces of state make the samples respond: the
 * current tab, and a text that tells which kind of tap was recognised. The dashed texts get a
 * handler that does nothing, as they are here for their looks.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MessageCard } from '@/ui/feedback/MessageCard';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { Dot } from '@/ui/marks/Dot';
import { TooltipArrowBordered } from '@/ui/popup/TooltipArrowBordered';
import { SocialMediaWidget } from '@/ui/touchables/SocialMediaWidget';
import { Tabs } from '@/ui/touchables/Tab';
import { PageTitle } from '@/ui/text/PageTitle';
import { TouchableDashText } from '@/ui/touchables/TouchableDashText';
import { TouchableDoubleTap } from '@/ui/touchables/TouchableDoubleTap';

/**
 * The constant assertion keeps the names as a readonly tuple of literals rather than a list of
 * strings.
 */
const tabs = ['upcoming', 'past'] as const;

/** The kit's small interactive pieces in their states. */
export const Page = () => {
  // Typed as string, so it accepts any name that Tabs reports. The starting value has to be one of
  // `tabs`, or no tab would match it at first.
  const [tab, setTab] = useState<string>('upcoming');
  // Holds the text to show rather than a count: a single tap replaces it with "One tap", a double
  // one with "Two taps", and repeating the same gesture leaves it as it is.
  const [taps, setTaps] = useState('Tap once or twice');
  const nothing = () => undefined;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PageTitle>PageTitle</PageTitle>
      <Tabs names={tabs} current={tab} onPress={setTab} />

      <SemiBoldM2>MessageCard</SemiBoldM2>
      <MessageCard type="success" text="Your spot was saved. It shows in the search within the hour." />
      <MessageCard type="error" fontSize={14} text="This spot has no photos." />

      <SemiBoldM2>Dot, TouchableDashText, TouchableDoubleTap</SemiBoldM2>
      <Row>
        <RegularP>2 dogs</RegularP>
        <Dot />
        <RegularP>1 hour</RegularP>
        <Dot size={6} color="primaryGreen500" />
      </Row>
      <TouchableDashText showEditIcon onPress={nothing}>
        <RegularP>Mar 10, 2027</RegularP>
      </TouchableDashText>
      <TouchableDashText disabled onPress={nothing}>
        <RegularP>Mar 10, 2027</RegularP>
      </TouchableDashText>
      <TouchableDoubleTap onPress={() => setTaps('One tap')} onDoublePress={() => setTaps('Two taps')}>
        <RegularP>{taps}</RegularP>
      </TouchableDoubleTap>

      <SemiBoldM2>TooltipArrowBordered</SemiBoldM2>
      <Row style={styles.arrows}>
        {(['left', 'right', 'top'] as const).map((place) => (
          <View key={place} style={styles.arrow}>
            <TooltipArrowBordered place={place} borderColor="alertError500" />
          </View>
        ))}
      </Row>

      <SocialMediaWidget />
    </ScrollView>
  );
};

/**
 * The grey boxes of 60 by 60 give the arrows a parent of known size, so that their placement can
 * be seen against its edges.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  arrows: { gap: 24 },
  arrow: { width: 60, height: 60, alignItems: 'center', backgroundColor: '#eee' },
});
