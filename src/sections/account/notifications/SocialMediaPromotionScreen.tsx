/*
 * Shows a full-screen modal that asks the guest to share a video, with a link for each entry of
 * NETWORKS and, below them, a switch that stops these invitations. Opening it fetches the user
 * again. The links need no user, while the switch appears once a user with an id is there. The
 * stored visitVideoPrompt says whether invitations are wanted and the switch shows the opposite,
 * so the value is turned round on reading and again on saving.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { type CurrentUser, useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { BasicScreenModal, ScreenModalBody } from '@/flows/modal-screens/BasicScreenModal';
import { Palette } from '@/palette';
import { ColoredSwitch } from '@/ui/fields/ColoredSwitch';
import { Row } from '@/ui/layout/Row';
import { MediumM2, MediumP, RegularP } from '@/ui/text/variants';
import { NETWORKS, openNetwork } from './networks';
import { useSavedSwitch } from './useSavedSwitch';

/** The other way round than what is stored: on, it turns the invitations off. */
const InvitationsOff = ({ user: { id, visitVideoPrompt } }: { user: CurrentUser }) => {
  const { updateUser } = useUpdateUser();
  const showFlashMessage = useFlashMessage();
  // With visitVideoPrompt true the switch starts at false. Moving it to true passes off = true,
  // stores visitVideoPrompt: false and announces "turned off". A null or missing value is shown as
  // invitations already off.
  const [isOff, change] = useSavedSwitch(!visitVideoPrompt, async (off) => {
    // Awaited before the message: a rejected update skips "Changes saved" and reaches
    // useSavedSwitch, which puts the switch back.
    await updateUser({ variables: { id, visitVideoPrompt: !off } });
    showFlashMessage({
      type: 'checkout',
      title: 'Changes saved',
      description: `Notifications turned ${off ? 'off' : 'on'} successfully`,
    });
  });
  return (
    <Row self="stretch" content="space-between" style={styles.switch}>
      <RegularP flex={1}>Turn off these notifications</RegularP>
      <ColoredSwitch aria-label="Turn off these notifications" value={isOff} onChange={change} />
    </Row>
  );
};

/** Invites guests to post a video of their visit. */
export const SocialMediaPromotionScreen = () => {
  const { user, refetch } = useGetUser();
  // Runs once per mount as long as refetch keeps its identity between renders; a new function each
  // time would start a fetch after every render.
  useEffect(() => {
    // A failed fetch is swallowed, since the sheet can go on with the user it has or with none.
    refetch().catch(() => undefined);
  }, [refetch]);

  return (
    <BasicScreenModal fullScreen>
      <ScreenModalBody>
        <View style={styles.body}>
          <MediumM2 role="heading" align="center">
            Make your dog Fennock famous 🐶
          </MediumM2>
          <RegularP align="center" margin={{ top: 16, bottom: 32 }}>
            Tag us in a Reel or TikTok from your visit, we often reshare them!
          </RegularP>
          <View style={styles.box}>
            <MediumP align="center">Share your video</MediumP>
            <Row self="stretch" content="space-around">
              {NETWORKS.map((network) => (
                <TouchableOpacity
                  key={network.name}
                  accessibilityRole="link"
                  aria-label={network.name}
                  onPress={() => void openNetwork(network)}
                >
                  <Image source={network.logo} style={styles.logo} />
                </TouchableOpacity>
              ))}
            </Row>
          </View>
          {!!user?.id && <InvitationsOff user={user} />}
        </View>
      </ScreenModalBody>
    </BasicScreenModal>
  );
};

/**
 * The logo's radius of 24 is half of its 48, which makes it a circle.
 */
const styles = StyleSheet.create({
  // The sheet's own distances included: 32 at the sides and 64 above.
  body: { alignItems: 'center', paddingTop: 40, paddingHorizontal: 16 },
  box: {
    alignSelf: 'stretch',
    gap: 16,
    marginBottom: 32,
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Palette.lightGray,
  },
  // One of the logos is white on nothing.
  logo: { width: 48, height: 48, borderRadius: 24, backgroundColor: '#010101' },
  switch: { gap: 16, paddingTop: 16, borderTopWidth: 1, borderTopColor: Palette.lightGray },
});
