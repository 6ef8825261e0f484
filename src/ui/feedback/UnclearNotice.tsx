import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { RegularS1, SemiBoldS1 } from '@/ui/text/variants';

/** Stands by a button that moves money while nobody can say yet what became of its last press. */
export const UnclearNotice = ({ question }: { question: string }) => (
  <View role="status" style={styles.notice}>
    <Icons.InfoCircleIcon size={20} color={Palette.deepGray} />
    <RegularS1 flex={1}>
      <SemiBoldS1>We are checking whether {question}.</SemiBoldS1> The connection is slow or was lost, so this
      can take a minute. You can leave this page: we will tell you, and no money moves twice.
    </RegularS1>
  </View>
);

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: Palette.lightOrange,
  },
});
