/*
 * Shows seven pictures in three columns as mere decoration: they are hidden from screen readers
 * and kept out of the tab order. Each one sits in a Pressable, but only the first has a handler,
 * and only for a long press.
 */
import { Image, type ImageRequireSource, Pressable, StyleSheet, View } from 'react-native';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';

/**
 * Has a name of its own because the long press is found by comparing each picture with it. The
 * same constant must stand in COLUMNS, or no picture would open the sheet.
 */
const FIRST: ImageRequireSource = require('../../../../assets/sign-up-images/1.png');

/**
 * The pictures in a column share its height evenly, so the middle ones are lower. At a row height
 * of 360 with gaps of 8, a column of two gives (360 - 8) / 2 = 176 each, and the column of three
 * gives (360 - 16) / 3, about 115. The order is fixed, which is why indexes do as keys.
 */
const COLUMNS: ImageRequireSource[][] = [
  [FIRST, require('../../../../assets/sign-up-images/2.png')],
  [
    require('../../../../assets/sign-up-images/3.png'),
    require('../../../../assets/sign-up-images/4.png'),
    require('../../../../assets/sign-up-images/5.png'),
  ],
  [require('../../../../assets/sign-up-images/6.png'), require('../../../../assets/sign-up-images/7.png')],
];

/** Dogs at play. A long press on the first picture opens the testers' sheet. */
export const SignUpCollage = () => {
  const { showModal } = useShowModal();
  const openServerSwitcher = () => showModal({ name: ModalsName.Secret });
  return (
    <View aria-hidden style={styles.row}>
      {COLUMNS.map((pictures, column) => (
        <View key={column} style={styles.column}>
          {pictures.map((picture, place) => (
            <Pressable
              key={place}
              tabIndex={-1}
              onLongPress={picture === FIRST ? openServerSwitcher : undefined}
              style={styles.place}
            >
              <Image source={picture} resizeMode="cover" style={styles.picture} />
            </Pressable>
          ))}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  // As high as the screen leaves room for, so that every way on shows without scrolling.
  row: { flexDirection: 'row', gap: 8, flexGrow: 1, flexShrink: 0, flexBasis: 160, maxHeight: 360 },
  column: { flex: 1, gap: 8 },
  place: { flex: 1 },
  picture: { width: '100%', height: '100%', borderRadius: 12 },
});
