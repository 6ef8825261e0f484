import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlashMessage } from './FlashMessage';

/** Tells that a screen's content failed to load, and leaves the screen when tapped. */
export const ErrorState = ({ text }: { text?: string }) => {
  const navigation = useNavigation();
  const [present, setPresent] = useState(true);
  const leave = () => {
    setPresent(false);
    navigation.goBack();
  };
  return (
    <FlashMessage
      type="error"
      title="Something went wrong"
      description={text}
      present={present}
      autoClose={false}
      onClose={leave}
    />
  );
};
