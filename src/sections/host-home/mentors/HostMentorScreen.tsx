/*
 * Shows a host's mentees, or invites the host to become a mentor. useMentorship supplies the user,
 * the opening of the sheets and the saving; this screen decides from the user what to show. The
 * banner opens the start sheet and the header's icon opens the settings, and both sheets save
 * through the same change function.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { RegularP, SemiBoldM1, SemiBoldM2 } from '@/ui/text/variants';
import { EditMentorshipModal } from './EditMentorshipModal';
import { MentorsBaner } from './MentorsBaner';
import { MentorsListItem } from './MentorsListItem';
import { StartMentorshipModal } from './StartMentorshipModal';
import { useMentorship } from './useMentorship';

/** Where experienced hosts help new ones. */
export const HostMentorScreen = ({ navigation }: HostScreenProps<'HostMentor'>) => {
  const { user, openings, open, change, sheetProps } = useMentorship();
  const isMentor = !!user?.hostMentor;
  const mentees = user?.mentees ?? [];
  // True for former mentors too. A host who stopped but still has two mentees sees the banner, the
  // heading and the list; a mentor with none sees the heading and the empty note; a host with
  // neither sees the banner alone.
  const hasBegun = isMentor || mentees.length > 0;

  // Passes hasBegun to the header, whose icon opens the settings.
  useHeaderParams({ host: hasBegun, onIconPress: () => open('settings') });

  // A mentee's spot is looked up in menteeSpots by its host's id, and spotId is undefined where
  // none matches. The key on the settings sheet remounts it whenever openings changes, so its
  // drafts are read from the user again; without it, an abandoned draft would still be there at
  // the next opening.
  return (
    <View style={styles.page}>
      <FlatList
        data={mentees}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <MentorsListItem
            mentee={item}
            spotId={user?.menteeSpots?.find(({ host }) => host?.id === item.id)?.id}
            navigation={navigation}
          />
        )}
        ListHeaderComponent={
          <>
            {!isMentor && <MentorsBaner onPress={() => open('start')} />}
            {hasBegun && (
              <SemiBoldM1 role="heading" margin={{ bottom: 24 }}>
                Your host mentees
              </SemiBoldM1>
            )}
          </>
        }
        ListEmptyComponent={
          isMentor ? (
            <View style={styles.empty}>
              <Icons.HelloIcon size={24} color={Palette.lightGray} />
              <SemiBoldM2>No mentees yet</SemiBoldM2>
              <RegularP align="center">
                You will see all mentees here after they are assigned to you.
              </RegularP>
            </View>
          ) : null
        }
        contentContainerStyle={styles.content}
      />
      <StartMentorshipModal {...sheetProps('start')} onSubmit={() => change({ hostMentor: true }, WELCOME)} />
      <EditMentorshipModal
        key={openings}
        {...sheetProps('settings')}
        user={user}
        onSubmit={(hostMentor, hostMentorsMessageText) => change({ hostMentor, hostMentorsMessageText })}
      />
    </View>
  );
};

/**
 * Given to change as the notice for a new mentor; saving the settings passes none. It may stand
 * below the component, because it is read only when the start sheet is submitted, long after the
 * module has loaded.
 */
const WELCOME = { title: 'Success!', description: "Success! You're a host mentor now" };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { paddingTop: 24, paddingHorizontal: 16, paddingBottom: 24 },
  empty: { alignItems: 'center', gap: 8, marginTop: 60 },
});
