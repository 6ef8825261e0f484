/*
 * Holds the texts of the four onboarding pages, all laid out by one shared `Page` that puts a
 * heading over the content. The pages keep no state. The second and the fourth name the size of
 * the free offer, so both take the same flag and must be given the same value, or the guest would
 * read 40 credits on one and 10 on the other.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BoldP, RegularP, RegularS1, SemiBoldM1 } from '@/ui/text/variants';
import { CheckText } from '../CheckText';

interface OfferProps {
  /** The test group that is offered 40 credits in place of 10. */
  fortyCredits: boolean;
}

/**
 * Each page scrolls by itself, so long text or a large font size stays reachable in the room that
 * the carousel leaves. `above` is a small line over the heading and takes no room when it is left
 * out.
 */
const Page = ({ title, above, children }: PropsWithChildren<{ title: string; above?: string }>) => (
  <ScrollView contentContainerStyle={styles.page}>
    <View>
      {above && <RegularS1>{above}</RegularS1>}
      <SemiBoldM1 role="heading">{title}</SemiBoldM1>
    </View>
    {children}
  </ScrollView>
);

export const FirstPage = () => (
  <Page title="How do I book a Fennock?">
    <RegularP>
      Fennock is a credit-based membership that grants you access to 32,000 private spots — yards, fields,
      pools, and trails your dog will love.
    </RegularP>
    <RegularP>
      Most visits use <BoldP>10–20 credits</BoldP>, and larger bundles save you money.
    </RegularP>
  </Page>
);

/**
 * Both endings begin with a space because JSX drops the line break after the bold text; without it
 * the words would run together.
 */
export const SecondPage = ({ fortyCredits }: OfferProps) => (
  <Page title="Want to try it first?">
    <RegularP>
      Start a <BoldP>7-day free trial</BoldP>
      {fortyCredits
        ? ' and get to up 40 free credits for your first Fennock visit.'
        : ' and get 10 free credits to book your first private spot — no strings attached.'}
    </RegularP>
    <RegularP>Just you, your dog, and open space to explore.</RegularP>
  </Page>
);

export const ThirdPage = () => (
  <Page title="What happens after 7 days?">
    <RegularP>
      After your trial, your membership automatically starts, so your dog can keep enjoying safe, off-leash
      adventures.
    </RegularP>
    <RegularP>
      <BoldP>You can change or cancel anytime</BoldP>, and your credits stay valid for up to 3 months.
    </RegularP>
  </Page>
);

/**
 * The title is given in braces because `\n` breaks the line only in a JavaScript string; in a
 * plain JSX attribute it would be shown as typed.
 */
export const FourthPage = ({ fortyCredits }: OfferProps) => (
  <Page above="Quick recap" title={'Membership is free \nfor 7 days'}>
    <View>
      <CheckText
        text={
          fortyCredits ? 'Get 40 FREE credits for your first booking' : 'Get 10 free credits to book a spot'
        }
      />
      <CheckText text="Change or cancel anytime" />
      <CheckText text="No hidden fees" />
      <CheckText text="Tail-wagging freedom unlocked" />
    </View>
  </Page>
);

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
});
