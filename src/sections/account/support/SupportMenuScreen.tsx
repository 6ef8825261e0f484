/*
 * Lists three ways to get help as pressable rows, one leading out of the app and two to other
 * screens. Each entry holds its texts and its own press handler, and one loop draws them all, so
 * another way to get help is just another entry.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { HELP_CENTER_URL } from '@/data/client/externalPages';
import { openOutside } from '@/data/device/openOutside';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularS1 } from '@/ui/text/variants';

/** The ways to get help. */
export const SupportMenuScreen = ({ navigation }: GuestScreenProps<'SupportMenu'>) => {
  // Built inside the component because the handlers need `navigation`. Titles double as React
  // keys, so they must differ.
  const ways = [
    {
      title: 'Help center',
      description: 'Find answers to common questions',
      // `isOutside` affects the icon alone; what leaves the app is the handler, so the two have to
      // agree.
      onPress: () => openOutside(HELP_CENTER_URL),
      isOutside: true,
    },
    {
      title: 'Instant help',
      description: 'Get instant answers with our AI assistant',
      onPress: () => navigation.navigate('ChatBotWebView'),
    },
    {
      title: 'Email customer support',
      description: 'Message our support team. Responses usually take up to 24 hours.',
      // `createdFrom` tells the form where it was opened; other entry points pass their own value.
      onPress: () => navigation.navigate('CareRequest', { createdFrom: 'user_support_menu_screen' }),
    },
  ];
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {ways.map(({ title, description, onPress, isOutside }) => (
        <View key={title}>
          <Row self="stretch" onPress={onPress} style={styles.row}>
            <View style={styles.texts}>
              <MediumP>{title}</MediumP>
              <RegularS1 color="mediumGray">{description}</RegularS1>
            </View>
            {isOutside ? <Icons.ExternalLinkIcon /> : <Icons.ChevronRightIcon color={Palette.lightGray} />}
          </Row>
          <Divider />
        </View>
      ))}
    </ScrollView>
  );
};

/**
 * The text column takes the free width, which pushes the icon to the right edge and lets long
 * descriptions wrap.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { paddingHorizontal: 16 },
  row: { gap: 16, paddingVertical: 16 },
  texts: { flex: 1, gap: 4 },
});
