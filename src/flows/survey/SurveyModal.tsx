import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { showError } from '@/data/client/useOneAtATime';
import { useGetUserForSurvey } from '@/data/operations/people/survey';
import { Loader } from '@/ui/feedback/Loader';
import { SurveySheet } from './SurveySheet';

/** Asks the user about the product, once the answers given so far are there. */
export const SurveyModal = ({ onModalHide }: { onModalHide: () => void }) => {
  const { user, loading, error } = useGetUserForSurvey();

  // Closing an empty form would write over answers that just didn't load.
  const unavailable = !loading && !user;
  const giveUp = useEffectEvent(() => {
    if (error) void showError(error);
    onModalHide();
  });
  useEffect(() => {
    if (unavailable) giveUp();
  }, [unavailable]);

  if (user) return <SurveySheet saved={user.fennockSurveys} onModalHide={onModalHide} />;
  return loading ? (
    <View style={styles.overScreen}>
      <Loader />
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  overScreen: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
