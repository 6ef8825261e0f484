import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModalHeaderWithDash } from '@/ui/sheet/header/ModalHeaderWithDash';

/** Makes the calendar look like a sheet over the screen that asks for another time. */
export const ModalTop = ({ onClose }: { onClose: () => void }) => {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.dimmed, { paddingTop: top + 16 }]}>
      <ModalHeaderWithDash title="Edit visit time" closeModal={onClose} />
    </View>
  );
};

const styles = StyleSheet.create({
  dimmed: { backgroundColor: 'rgba(0,0,0,0.5)' },
});
