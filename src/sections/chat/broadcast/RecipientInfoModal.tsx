/*
 * Lists each entry of RECIPIENTS with its label and a bulleted explanation in a sheet. It keeps no
 * state: the parent decides through present when it shows and closes it in onClose.
 */
import { StyleSheet, View } from 'react-native';
import { Row } from '@/ui/layout/Row';
import { Bullet } from '@/ui/marks/Bullet';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { RECIPIENTS } from './recipients';

/** Explains the groups. */
export const RecipientInfoModal = ({ present, onClose }: { present: boolean; onClose: () => void }) => (
  <CommonModal present={present} onClose={onClose} title="Recipient">
    <ModalBody>
      <View style={styles.groups}>
        {RECIPIENTS.map(({ value, label, explanation }) => (
          <View key={value}>
            <SemiBoldP margin={{ bottom: 8 }}>{label}</SemiBoldP>
            <Row items="flex-start">
              <Bullet />
              <RegularP flex={1}>{explanation}</RegularP>
            </Row>
          </View>
        ))}
      </View>
    </ModalBody>
  </CommonModal>
);

/**
 * A gap falls only between groups, so the last one adds no space below it.
 */
const styles = StyleSheet.create({ groups: { gap: 24 } });
