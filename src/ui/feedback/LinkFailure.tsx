import { useNavigation } from '@react-navigation/native';
import { handled } from '@/data/client/handled';
import { Button } from '../buttons/Button';
import { WideButton } from '../buttons/WideButton';
import { FailurePage } from './FailurePage';

interface LinkFailureProps {
  text: string;
  /** When it fails too, this stays. */
  onRetryPress: () => Promise<unknown>;
}

/** In the place of a page to which a link leads, as long as nobody knows whether there is such a page. */
export const LinkFailure = ({ text, onRetryPress }: LinkFailureProps) => {
  const navigation = useNavigation();
  return (
    <FailurePage text={text}>
      <Button title="Try again" onPress={() => void handled(onRetryPress())} />
      {navigation.canGoBack() && <WideButton title="Go back" onPress={() => navigation.goBack()} />}
    </FailurePage>
  );
};
