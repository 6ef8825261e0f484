/*
 * Shows a shared visit to the invited person and takes their yes or no. All state about the
 * invitation comes from `useInvitation`; only the help sheet's is kept here. Failure, waiting and
 * a closed invitation are sorted out first, so the page itself can count on a user and a visit. A
 * yes may first open the terms sheet, which calls `accept` once it has gone, while a no is sent at
 * once.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { VisitSummary } from '@/sections/booking/VisitSummary';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { LinkFailure } from '@/ui/feedback/LinkFailure';
import { Loader } from '@/ui/feedback/Loader';
import { NotFound } from '@/ui/feedback/NotFound';
import { Logo } from '@/ui/images/Logo';
import { Row } from '@/ui/layout/Row';
import { IconTitle } from '@/ui/rows/IconTitle';
import { textUnderline } from '@/ui/styles/shadows';
import { PageTitle } from '@/ui/text/PageTitle';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { HowWorkModal } from './HowWorkModal';
import { TermsVaccinationModal } from './TermsVaccinationModal';
import { useInvitation } from './useInvitation';

/** Asks somebody with whom a visit was shared whether they are going. */
export const ReservationInvitationScreen = (props: GuestScreenProps<'ReservationInvitation'>) => {
  const invitation = useInvitation(props);
  // `loading` here also covers the moments in which the hook is already moving to another screen,
  // so the page doesn't flash up before it goes.
  const { user, reservation, loading, isOpen } = invitation;
  const [isExplaining, setIsExplaining] = useState(false);

  // Has to come before the loader: a failed read leaves no reservation, and the next check would
  // then show the loader for good, with no way to retry.
  if (invitation.hasFailed) {
    return <LinkFailure text="This invitation couldn’t be loaded." onRetryPress={invitation.tryAgain} />;
  }
  if (loading || !reservation) return <Loader />;
  // Reached when reading is over but nobody is signed in, or the visit is neither upcoming nor
  // active, so there is nothing left to answer.
  if (!user || !isOpen) return <NotFound title="Go to homepage" onButtonPress={invitation.leave} />;

  const { spot } = reservation;
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Logo />
      <PageTitle>Hello{user.firstname ? `, ${user.firstname}` : ''}</PageTitle>
      <RegularP>{`${reservation.user?.nameAndInitial ?? 'Somebody'} shared this visit with you:`}</RegularP>
      <VisitSummary spot={spot} reservation={reservation} />
      <IconTitle>
        <Icons.PinIcon size={24} color={Palette.deepGray} />
        <RegularP flex={1}>{[spot?.city, spot?.state].filter(Boolean).join(', ')}</RegularP>
      </IconTitle>
      <SemiBoldM2>Are you going?</SemiBoldM2>
      <View style={styles.answers}>
        <Button
          title="Yes, confirm attendance"
          loading={invitation.accepting}
          disabled={invitation.declining}
          onPress={invitation.confirm}
        />
        <WideButton
          title="No, I'm not going"
          titleColor="alertError500"
          loading={invitation.declining}
          disabled={invitation.accepting}
          onPress={invitation.decline}
        />
      </View>
      <Row self="center" onPress={() => setIsExplaining(true)} style={styles.help}>
        <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
        <RegularP style={textUnderline}>How does it work?</RegularP>
      </Row>
      <HowWorkModal present={isExplaining} onClose={() => setIsExplaining(false)} />
      <TermsVaccinationModal
        user={user}
        present={invitation.isAskingTerms}
        closeModal={invitation.closeTerms}
        accept={invitation.accept}
      />
    </ScrollView>
  );
};

/**
 * `minHeight` keeps the help line tall enough to press, though its icon is only 24 high.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16 },
  answers: { gap: 12 },
  help: { gap: 8, minHeight: 44 },
});
