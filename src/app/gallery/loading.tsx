/*
 * Collects the views that stand in for content, such as loaders, progress bars, failure notices
 * and placeholders, with sample texts and handlers that log or do nothing. They share one
 * scrolling page inside a navigation container of its own. The pin loader is the exception: it
 * takes the place of the whole page until its back button is pressed.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { AnimatedPinLoader } from '@/ui/feedback/AnimatedPinLoader';
import { ChecklistProgressBar } from '@/ui/feedback/ChecklistProgressBar';
import { FailurePage } from '@/ui/feedback/FailurePage';
import { Loader } from '@/ui/feedback/Loader';
import { FewPhotosWarning } from '@/ui/feedback/FewPhotosWarning';
import { InfoBanner } from '@/ui/feedback/InfoBanner';
import { LinkFailure } from '@/ui/feedback/LinkFailure';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { NotAvailableLayout } from '@/ui/feedback/NotAvailableLayout';
import { NotFound } from '@/ui/feedback/NotFound';
import { ProgressBar } from '@/ui/feedback/ProgressBar';
import { Spinner } from '@/ui/feedback/Spinner';
import { Row } from '@/ui/layout/Row';
import { BoldP, MediumP } from '@/ui/text/variants';

/** What stands in the place of content: loading, missing, not available. */
export const Page = () => {
  // Set by the row at the top of the page and cleared by the loader's back press.
  const [showPin, setShowPin] = useState(false);
  // Returning early unmounts the list, so coming back starts it at the top again. A new hook has
  // to go above this line, or the number of hooks would differ between the two views.
  if (showPin) return <AnimatedPinLoader onBackPress={() => setShowPin(false)} />;
  // React Navigation refuses a container nested in another one unless an independent tree lies
  // between them, so the two belong together. The container holds no navigator, so there is no
  // screen to go to from here. ProgressBar counts from zero, so indexes 0 to 2 are steps 1 to 3,
  // while ChecklistProgressBar takes the number of filled parts. Loader and NotAvailableLayout sit
  // in frames of fixed height, because the content of a ScrollView offers no height to fill.
  return (
    <NavigationIndependentTree>
      <NavigationContainer>
        <ScrollView contentContainerStyle={styles.page}>
          <Row onPress={() => setShowPin(true)}>
            <MediumP color="primaryGreen500">Show AnimatedPinLoader</MediumP>
          </Row>
          <BoldP>Loader</BoldP>
          <View style={styles.frame}>
            <Loader />
          </View>
          <BoldP>Spinner, small and large</BoldP>
          <Row>
            <Spinner size="small" />
            <Spinner />
          </Row>
          <BoldP>ProgressBar, steps 1 to 3 of 3</BoldP>
          {[0, 1, 2].map((index) => (
            <ProgressBar key={index} index={index} stepsCount={3} />
          ))}
          <BoldP>ChecklistProgressBar, 0 to 3 filled of 4</BoldP>
          {[0, 1, 2, 3].map((count) => (
            <ChecklistProgressBar key={count} count={count} totalCount={4} />
          ))}
          <BoldP>LoadFailure</BoldP>
          <LoadFailure text="The reviews couldn’t be loaded." onRetryPress={() => console.log('retry')} />
          <BoldP>BannerWithButton, in the words of FewPhotosWarning</BoldP>
          <FewPhotosWarning onAddPress={() => undefined} />
          <BoldP>InfoBanner</BoldP>
          <InfoBanner iconSize={24} text="We have issued a full refund for this visit." />
          <BoldP>NotAvailableLayout</BoldP>
          <View style={styles.frame}>
            <Image source={require('../../../assets/icon.png')} style={styles.picture} />
            <NotAvailableLayout show text="Not available" />
          </View>
          <BoldP>FailurePage</BoldP>
          <FailurePage text="This page can’t be shown.">
            <Button title="Try again" onPress={() => undefined} />
          </FailurePage>
          <BoldP>LinkFailure</BoldP>
          <LinkFailure
            text="This visit couldn’t be loaded."
            onRetryPress={async () => console.log('retry')}
          />
          <BoldP>NotFound</BoldP>
          <View style={styles.screen}>
            <NotFound title="Go back" onButtonPress={() => undefined} />
          </View>
        </ScrollView>
      </NavigationContainer>
    </NavigationIndependentTree>
  );
};

/**
 * The margin of -16 in screen undoes the page's padding, so NotFound runs from edge to edge as on
 * a real screen. The picture fills its frame, 140 high.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  frame: { height: 140 },
  picture: { width: '100%', height: '100%', borderRadius: 8 },
  screen: { height: 480, marginHorizontal: -16 },
});
