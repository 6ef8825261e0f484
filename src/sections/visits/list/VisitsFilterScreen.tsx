/*
 * Edits a copy of the visits list's filter, by status and by range of days. The copy starts from
 * the route's params and is written back through the setters found there only when "Show" is
 * pressed. The date screen gets this screen's own `setRange`, so applying a range there changes
 * the copy and not yet the list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { ANY_DAY } from '@/data/rules/days';
import { BasicScreenModal, ScreenModalBody, ScreenModalFooter } from '@/flows/modal-screens/BasicScreenModal';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { CheckBox } from '@/ui/fields/CheckBox';
import { CheckLine } from '@/ui/fields/CheckLine';
import { DateField } from '@/ui/fields/DateField';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { dateRangeFormatted, STATUS_BOXES, toggleStatus } from './visitFilter';

/** Narrows the list of visits. Nothing changes there before "Show". */
export const VisitsFilterScreen = ({ route, navigation }: GuestScreenProps<'VisitsFilter', ModalParams>) => {
  const { params } = route;
  // Read once, on opening; going back without "Show" drops whatever was changed.
  const [status, setStatus] = useState(params.status);
  const [range, setRange] = useState(params.range ?? ANY_DAY);

  // Both setters run before going back, so the list returns with the new filter.
  const show = () => {
    params.setStatus(status);
    params.setRange(range);
    navigation.goBack();
  };
  // Empties the copy and stays open: the list keeps its old filter until "Show".
  const clear = () => {
    setStatus([]);
    setRange(ANY_DAY);
  };

  return (
    <BasicScreenModal title="Filters">
      <ScreenModalBody>
        <View style={styles.body}>
          <SemiBoldM2>By status</SemiBoldM2>
          <View style={styles.boxes}>
            {STATUS_BOXES.map(({ label, values }) => {
              // One box can stand for several statuses, yet its tick is read from the first alone,
              // so `toggleStatus` has to switch all of a box's values together. The line and the
              // box share this handler.
              const toggle = () => setStatus(toggleStatus(status, values));
              return (
                <CheckLine key={label} onPress={toggle} style={styles.box}>
                  <CheckBox aria-label={label} checked={status.includes(values[0])} onChecked={toggle} />
                  <RegularP margin={{ left: 12 }}>{label}</RegularP>
                </CheckLine>
              );
            })}
          </View>
          <Divider />
          <SemiBoldM2>Filter by date</SemiBoldM2>
          <MediumP>Date range</MediumP>
          <Row self="stretch">
            <DateField
              value={dateRangeFormatted(range)}
              onPress={() => navigation.navigate('VisitsDateRange', { range, setRange })}
            />
          </Row>
        </View>
      </ScreenModalBody>
      <ScreenModalFooter>
        <FooterButton title="Show" onPress={show} cancelTitle="Clear" onCancelPress={clear} />
      </ScreenModalFooter>
    </BasicScreenModal>
  );
};

/**
 * Boxes of half the width wrap into two columns. Only `rowGap` is set, since a gap between columns
 * would leave no room for the second box.
 */
const styles = StyleSheet.create({
  body: { gap: 16 },
  boxes: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  box: { width: '50%' },
});
