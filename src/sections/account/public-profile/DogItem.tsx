/*
 * Shows one dog of a person as a row: a round picture, the name and, if there are any, the breeds
 * joined by commas. Long texts are cut after two lines.
 */
import { StyleSheet, View } from 'react-native';
import type { Person } from '@/data/operations/records';
import { DogImage } from '@/ui/images/DogImage';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP } from '@/ui/text/variants';

export const DogItem = ({ dog }: { dog: NonNullable<Person['dogs']>[number] }) => (
  <Row self="stretch" style={styles.row}>
    <DogImage cropped dog={dog} style={styles.picture} />
    <View style={styles.texts}>
      <MediumP numberOfLines={2}>{dog.name}</MediumP>
      {!!dog.breeds?.length && (
        <RegularP color="deepGray" numberOfLines={2}>
          {dog.breeds.join(', ')}
        </RegularP>
      )}
    </View>
  </Row>
);

/**
 * The radius is half the picture's side, which makes it round.
 */
const styles = StyleSheet.create({
  row: { gap: 16 },
  picture: { width: 72, height: 72, borderRadius: 36 },
  texts: { flex: 1, gap: 4 },
});
