/*
 * Closes a list of results with three ways on: chips to mark filters for removal, a button that
 * applies the marks, and one that leads to spot alerts. Pressing a chip just reports it to the
 * parent, which hands back `activeFilters` with `selected` changed. The search itself waits for
 * `applyFilters`. Chips and "Apply filters" go through the sign-in gate, and the alerts button
 * does not.
 */
import { StyleSheet, View } from 'react-native';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { useSignInGate } from '@/flows/sign-in/useSignInGate';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { ActiveFilterButton } from './ActiveFilterButton';
import type { ActiveFilter } from './activeFilters';

interface FiltersRemovalOnSearchProps {
  /**
   * Chips marked to go stay in this list with `selected` false, so that a second press can keep
   * them. Their `type` serves as the React key and must be unique. An empty list hides the row of
   * chips but leaves both buttons.
   */
  activeFilters: readonly ActiveFilter[];
  /** Marks a filter to be kept or taken off; the search changes only with `applyFilters`. */
  onActiveFilterPress: (filter: ActiveFilter) => void;
  /**
   * Gets no arguments: the owner of the chips has to know which are marked.
   */
  applyFilters: () => void;
  openAlertPage: () => void;
}

/** What stands after the last result of a filtered search. */
export const FiltersRemovalOnSearch = ({
  activeFilters,
  onActiveFilterPress,
  applyFilters,
  openAlertPage,
}: FiltersRemovalOnSearchProps) => {
  const afterSignIn = useSignInGate();
  return (
    <View style={styles.block}>
      <SemiBoldM2 align="center" margin={{ bottom: 24 }}>
        Not seeing results you want?
      </SemiBoldM2>
      <RegularP align="center" color="mediumGray" margin={{ bottom: 24 }}>
        Remove filters or set up your new spot alert
      </RegularP>
      {activeFilters.length > 0 && (
        <Row self="stretch" content="center" wrap margin={{ bottom: 24 }} style={styles.filters}>
          {activeFilters.map((filter) => (
            <ActiveFilterButton
              key={filter.type}
              title={filter.label}
              selected={filter.selected}
              onPress={() => afterSignIn(CreatedFrom.FiltersApp, () => onActiveFilterPress(filter))}
            />
          ))}
        </Row>
      )}
      <SecondaryButton
        title="Apply filters"
        onPress={() => afterSignIn(CreatedFrom.FiltersApp, applyFilters)}
      />
      <Row self="stretch" margin={{ vertical: 16 }}>
        <Divider style={styles.line} />
        <RegularP color="mediumGray" margin={{ horizontal: 16 }}>
          Or
        </RegularP>
        <Divider style={styles.line} />
      </Row>
      <SecondaryButton title="Manage new spot alerts" onPress={openAlertPage} />
    </View>
  );
};

/**
 * Both dividers grow equally, which keeps "Or" in the middle.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 24, paddingHorizontal: 16 },
  filters: { gap: 8 },
  line: { flex: 1 },
});
