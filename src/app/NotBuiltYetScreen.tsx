import { ScrollView, StyleSheet } from 'react-native';
import { isDev } from '@/data/client/environment';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { RegularP, RegularS1, SemiBoldM1 } from '@/ui/text/variants';
import type { ScreenProps } from './navigators/Stack';

const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

/** A record by its own fields only: what they hold can be anything. */
const describe = (value: unknown) => {
  if (!isRecord(value)) return typeof value === 'function' ? 'a function' : String(value);
  const fields = Object.entries(value as object).map(([name, field]) =>
    isRecord(field) ? name : `${name} ${String(field)}`,
  );
  return `{ ${fields.join(', ')} }`;
};

/** In the place of every screen whose feature isn't built yet. */
const NotBuiltYetScreen = ({ route, navigation }: ScreenProps) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <SemiBoldM1 role="heading">{route.name}</SemiBoldM1>
    <RegularP>This screen is still to come.</RegularP>
    {Object.entries(route.params ?? {}).map(([name, value]) => (
      <RegularS1 key={name} color="mediumGray" numberOfLines={3}>
        {name}: {describe(value)}
      </RegularS1>
    ))}
    {navigation.canGoBack() && <SecondaryButton title="Go back" onPress={() => navigation.goBack()} />}
    {isDev && (
      <SecondaryButton title="Development menu" onPress={() => navigation.navigate('DevelopmentMenu')} />
    )}
  </ScrollView>
);

/** For the tables of routes; a built screen takes its place there, and nothing else changes. */
export const notBuiltYet = () => NotBuiltYetScreen;

const styles = StyleSheet.create({
  page: { backgroundColor: Palette.white },
  content: { gap: 16, padding: 24 },
});
