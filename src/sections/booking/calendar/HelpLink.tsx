import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { Icons } from '@/icons/Icons';
import { Row } from '@/ui/layout/Row';
import { DashedText } from '@/ui/marks/DashedText';
import { RegularP } from '@/ui/text/variants';
import { CheckoutHelpModal } from './CheckoutHelpModal';

/** Explains how bookings work, and lets the server know that this guest has been told. */
export const HelpLink = () => {
  const { user } = useGetUser();
  const { updateUser } = useUpdateUser();
  const { run } = useOneAtATime(crashlyticsError);
  const [open, setOpen] = useState(false);

  const showHelp = () => {
    setOpen(true);
    if (user && !user.checkoutHelpModalOpened)
      void run(() => updateUser({ variables: { id: user.id, checkoutHelpModalOpened: true } }));
  };

  return (
    <>
      <Row onPress={showHelp} hitSlop={10} margin={{ top: 8, bottom: 24 }} style={styles.link}>
        <Icons.InfoCircleIcon size={20} />
        <DashedText>
          <RegularP>How do bookings work?</RegularP>
        </DashedText>
      </Row>
      <CheckoutHelpModal present={open} onClose={() => setOpen(false)} />
    </>
  );
};

const styles = StyleSheet.create({
  link: { gap: 8 },
});
