/*
 * Shows the safety rules to a host and records that they were accepted. The one button saves
 * `hostRulesAccepted` on the user and then leaves the screen. `busy` comes from the same hook that
 * runs the saving, so the button shows the wait.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useLeave } from '@/flows/navigation/useLeave';
import { BannerAboutOthersRules } from '@/flows/rules/BannerAboutOthersRules';
import { HostRulesShared } from '@/flows/rules/HostRulesShared';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';

/** Accepting the rules is one of the steps of every spot's checklist. */
export const HostRulesScreen = ({ navigation }: HostScreenProps<'HostAcceptRules'>) => {
  // The user is needed here for the id alone; the page is drawn without waiting for it.
  const { user } = useGetUser();
  const { updateUser } = useUpdateUser();
  const leave = useLeave(navigation);
  const { busy, run } = useOneAtATime();

  const accept = () =>
    void run(async () => {
      // A press before the user has arrived saves nothing and stays on the page, so nobody leaves
      // with the rules unrecorded.
      if (!user) return;
      // Awaited before `leave`: if the update throws, the host remains here and can press again.
      await updateUser({ variables: { id: user.id, hostRulesAccepted: true } });
      leave();
    });

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <SemiBoldM1 role="heading">Welcome to Fennock!</SemiBoldM1>
      <RegularP margin={{ bottom: 32 }}>
        Safety is the foundation of a great experience. Please read our safety rules for hosting visits:
      </RegularP>
      <HostRulesShared style={styles.rules} />
      <BannerAboutOthersRules bannerAbout={ModalsName.GuestRules} style={styles.banner} />
      <Button title="Ok, continue" loading={busy} onPress={accept} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { paddingTop: 32, paddingHorizontal: 16, paddingBottom: 24 },
  rules: { marginBottom: 8 },
  banner: { marginBottom: 40 },
});
