import { StyleSheet } from 'react-native';
import { Row } from '@/ui/layout/Row';
import { getListOptions } from '../filterOptions';
import { SingleFilterButton } from '../SingleFilterButton';
import { chosenOption, type OptionFilter } from './sheetFilter';
import type { FilterSheet } from './useFilterSheet';

interface OptionButtonsProps {
  type: OptionFilter;
  sheet: FilterSheet;
  /** Greyed, because "Open now" is on; a press turns that off. */
  greyed?: boolean;
}

/** The options of one filter, to choose one of them or none. */
export const OptionButtons = ({ type, sheet, greyed }: OptionButtonsProps) => (
  <Row self="stretch" wrap style={styles.options}>
    {getListOptions(type).map(({ value, label }) => (
      <SingleFilterButton
        key={value}
        filterButton
        title={label}
        selected={chosenOption(sheet.filter, type) === value}
        disabled={greyed}
        onPress={() => sheet.updateStandardFilter(type, value)}
      />
    ))}
  </Row>
);

const styles = StyleSheet.create({
  options: { gap: 8 },
});
