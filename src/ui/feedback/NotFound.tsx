/*
 * Fills the page with the dog, a fixed message and two ways out. The large button is the caller's,
 * title and action alike, while the link inside the sentence goes to the care request by itself.
 * It reads the navigation from context, so it has to be rendered inside a navigator.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { GuestParams } from '@/app/routes/guest';
import { Button } from '../buttons/Button';
import { Column } from '../layout/Column';
import { textUnderline } from '../styles/shadows';
import { Text } from '../text/Text';
import { MediumP, RegularP } from '../text/variants';
import { NotFoundDog } from './NotFoundDog';

interface NotFoundProps {
  /** The button's title. */
  title: string;
  onButtonPress: () => void;
}

export const NotFound = ({ title, onButtonPress }: NotFoundProps) => {
  const navigation = useNavigation<NavigationProp<GuestParams>>();
  // The route's `createdFrom` tells the care request that it was opened from this page.
  const reportProblem = () => navigation.navigate('CareRequest', { createdFrom: '404_not_found_screen' });

  return (
    <Column flex={1} items="center" content="center" self="stretch" style={styles.page}>
      <NotFoundDog />
      <Text size="m1" family="SemiBold" align="center" margin={{ top: 24, bottom: 16 }}>
        Woof! Page not found
      </Text>
      <RegularP align="center" margin={{ bottom: 32 }}>
        The page you’re looking for does not exist. If you believe something is broken, please{' '}
        <MediumP role="link" onPress={reportProblem} style={textUnderline}>
          report a problem.
        </MediumP>
      </RegularP>
      <Button size="large" title={title} onPress={onButtonPress} style={styles.button} />
    </Column>
  );
};

/**
 * The button's width is fixed, so a longer `title` has to fit into 177 less the button's own
 * padding.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 26 },
  button: { width: 177 },
});
