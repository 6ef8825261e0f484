/*
 * Lists a fixed set of web pages as pressable rows and opens the pressed one outside the app. A
 * caller can drop the help center with `showHelp`; the other rows show in any case.
 */
import { StyleSheet, View } from 'react-native';
import {
  HELP_CENTER_URL,
  PRIVACY_POLICY_URL,
  STORE_URL,
  TRUST_SAFETY_URL,
} from '@/data/client/externalPages';
import { openOutside } from '@/data/device/openOutside';
import { Icons } from '@/icons/Icons';
import { Row } from '@/ui/layout/Row';
import { MediumP } from '@/ui/text/variants';

/**
 * The order here is the order on screen. The titles also serve as React keys, so no two may be the
 * same.
 */
const PAGES = [
  { title: 'Trust & safety', url: TRUST_SAFETY_URL },
  { title: 'Help center', url: HELP_CENTER_URL },
  { title: 'Fennock store', url: STORE_URL },
  { title: 'Privacy policy', url: PRIVACY_POLICY_URL },
];

/** Pages that open in the device's browser. */
export const ExternalLinks = ({ showHelp = true }: { showHelp?: boolean }) => (
  <View style={styles.block}>
    {PAGES.filter(({ url }) => showHelp || url !== HELP_CENTER_URL).map(({ title, url }) => (
      <Row
        key={title}
        self="stretch"
        content="space-between"
        onPress={() => openOutside(url)}
        style={styles.row}
      >
        <MediumP>{title}</MediumP>
        <Icons.ExternalLinkIcon />
      </Row>
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: { marginBottom: 24 },
  row: { paddingTop: 16, paddingBottom: 15 },
});
