/*
 * Heads the times of a day with its title, the dogs and visit length they are looked for, and a
 * choice among the parts of the day. It keeps no state: presses go to the callbacks, and the
 * chosen part comes in as a prop. The choice is left out while times load, and when no part has
 * any.
 */
import { StyleSheet, View } from 'react-native';
import { visitLengthTextFormat } from '@/data/rules/timesOfDay';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldM2, SemiBoldP } from '@/ui/text/variants';
import { DAY_TYPES, type DayType } from './dayTimes';
import { DayTypeCard } from './DayTypeCard';

interface DayCardProps {
  title: string;
  dogsCount: number;
  length: number;
  /** The chosen part of the day. */
  dayType: DayType;
  /**
   * Is called for a part without times too, as its card stays pressable.
   */
  onDayTypePress: (dayType: DayType) => void;
  onEditPress: () => void;
  /**
   * With two of the three parts in it the row of cards still shows; with three it goes.
   */
  disabledTypes: ReadonlySet<DayType>;
  loading: boolean;
}

/** The chosen day, what its times are looked for, and its parts. */
export const DayCard = ({
  title,
  dogsCount,
  length,
  dayType,
  onDayTypePress,
  onEditPress,
  disabledTypes,
  loading,
}: DayCardProps) => (
  <View style={styles.card}>
    <SemiBoldM2>{title}</SemiBoldM2>
    <Row onPress={onEditPress} hitSlop={10} margin={{ top: 4 }}>
      <RegularP style={styles.text}>
        Available times for
        <SemiBoldP color="primaryGreen500">
          {` ${dogsCount} ${dogsCount === 1 ? 'dog' : 'dogs'}, ${visitLengthTextFormat(length)}`}
        </SemiBoldP>
      </RegularP>
      <Icons.EditIcon size={16} color={Palette.primaryGreen500} />
    </Row>
    {!loading && disabledTypes.size < DAY_TYPES.length && (
      <Row self="stretch" margin={{ top: 16 }} style={styles.types}>
        {DAY_TYPES.map((type) => (
          <DayTypeCard
            key={type}
            dayType={type}
            selected={type === dayType}
            disabled={disabledTypes.has(type)}
            onPress={() => onDayTypePress(type)}
          />
        ))}
      </Row>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { paddingVertical: 16, backgroundColor: Palette.white },
  text: { flexShrink: 1, marginRight: 8 },
  types: { gap: 8 },
});
