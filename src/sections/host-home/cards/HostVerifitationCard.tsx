/*
 * Takes a host through an identity check from one button. A press asks for a new check, hands its
 * session and secret to the identity sheet and, if the flow was completed, shows a message and
 * refetches the user and the verification. A missing check or another result ends the run quietly.
 * The whole chain goes through useOneAtATime, whose busy flag drives the button's loading state.
 */
import { StyleSheet } from 'react-native';
import { baseUrl } from '@/data/client/environment';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser } from '@/data/operations/people/currentUser';
import { newHostVerification, useStartHostVerification } from '@/data/operations/people/hostVerification';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { presentIdentitySheet } from '@/platform/identity';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { HostCard } from './HostCard';

/** What the identity sheet opens with: a check of its own each time. Nothing when the server has none. */
const useFetchOptions = () => {
  const { hostVerification } = useStartHostVerification();
  return async () => {
    // The loaded hostVerification serves only as a gate; the session and the secret come from the
    // new check.
    const check = hostVerification && (await newHostVerification());
    if (!check?.sessionId || !check.ephemeralSecret) return undefined;
    return {
      sessionId: check.sessionId,
      ephemeralKeySecret: check.ephemeralSecret,
      brandLogo: require('../../../../assets/icon.png'),
      standInUrl: `${baseUrl}/identity`,
    };
  };
};

/** Lets a host show their papers to the payment service. */
export const HostVerifitationCard = () => {
  const { refetch: refetchUser } = useGetUser();
  const { refetch: refetchVerification } = useStartHostVerification();
  const fetchOptions = useFetchOptions();
  const showFlashMessage = useFlashMessage();
  const { busy, run } = useOneAtATime();

  const start = async () => {
    const options = await fetchOptions();
    // The order matters: without options the sheet is never opened, and a cancelled sheet leaves
    // without a message or a refetch.
    if (!options || (await presentIdentitySheet(options)) !== 'FlowCompleted') return;
    showFlashMessage({
      type: 'checkout',
      title: 'ID verification submitted!',
      description: 'We will update your account when the review is completed.',
    });
    // allSettled does not reject, so a failed refetch cannot turn a finished check into an error.
    // The two results matter to the carousel, since cardsToShow decides by the user and the
    // check's status whether this card stays.
    await Promise.allSettled([refetchUser(), refetchVerification()]);
  };

  return (
    <HostCard
      fill="lightYellow"
      icon={<Icons.PersonOutlineIcon size={21} />}
      title="Verify your identity"
      text="It's simple, free and you will get a badge on your spot."
      button={
        <SecondaryButton
          title="Get started"
          loading={busy}
          onPress={() => void run(start)}
          style={styles.button}
        />
      }
    />
  );
};

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start', backgroundColor: Palette.white } });
