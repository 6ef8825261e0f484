/*
 * Shows a short notice with two separate presses: the text opens a modal with more information,
 * and the cross closes the banner for good. Whether it was closed is kept in FastStore under
 * CALENDAR_INFO_BANNER.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { MANAGING_CALENDAR } from '@/data/client/externalPages';
import { FastStore } from '@/data/client/fastStore';
import { CALENDAR_INFO_BANNER } from '@/data/client/storageKeys';
import { openOutside } from '@/data/device/openOutside';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { RegularS2 } from '@/ui/text/variants';

/** Stands over the calendar until the host has closed it once on this device. */
export const CalendarInfoBanner = () => {
  // The function makes the store be read once, on mounting, and not at each drawing. With no
  // stored true the banner shows.
  const [shown, setShown] = useState(() => !FastStore.getBoolean(CALENDAR_INFO_BANNER));
  const { showModal } = useShowModal();
  if (!shown) return null;

  // Opening the explanation leaves the banner in place. The outside page opens only from within
  // that modal.
  const explain = () =>
    showModal({
      name: ModalsName.CalendarInfo,
      params: { onInfoPress: () => openOutside(MANAGING_CALENDAR) },
    });
  // Both steps are needed: the state hides the banner now, as it doesn't follow the store, and the
  // stored value keeps it hidden at the next mounting.
  const dismiss = () => {
    setShown(false);
    FastStore.setBoolean(CALENDAR_INFO_BANNER, true);
  };
  return (
    <Row self="stretch" style={styles.banner}>
      <Row flex={1} onPress={explain} style={styles.text}>
        <Icons.InfoCircleIcon size={20} color={Palette.deepGray} />
        <RegularS2 flex={1}>All bookings are automatically confirmed.</RegularS2>
      </Row>
      <TouchableOpacity accessibilityRole="button" aria-label="Close" onPress={dismiss} style={styles.close}>
        <Icons.CloseOutlineIcon size={16} color={Palette.deepGray} />
      </TouchableOpacity>
    </Row>
  );
};

/**
 * The content is 44 high, so a radius of 22 rounds the ends fully.
 */
const styles = StyleSheet.create({
  banner: {
    margin: 16,
    marginBottom: 0,
    paddingLeft: 16,
    borderRadius: 22,
    backgroundColor: Palette.mintCream,
  },
  text: { gap: 8, minHeight: 44 },
  close: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
});
