/*
 * Offers to add photos and, as the last step, sends what the earlier ones have gathered. The
 * Complete button appears once the spot has at least one photo, while the link at the bottom
 * finishes without any. Both run finish, which saves the fence and size answers and then opens the
 * dashboard. Photos are no part of that update; they are left to AddPhotos.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { handled } from '@/data/client/handled';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { readHostSpot, useGetHostSpot } from '@/data/operations/spots/hostSpots';
import { useUpdateSpot } from '@/data/operations/spots/updateSpot';
import { Parent } from '@/data/schema/enumerations';
import { leadOn } from '@/flows/navigation/leadOn';
import { useStepperState } from '@/flows/stepper/stepperContext';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { Button } from '@/ui/buttons/Button';
import { textUnderline } from '@/ui/styles/shadows';
import { RegularP, SemiBoldM2, SemiBoldP } from '@/ui/text/variants';
import { openDashboard } from '../openDashboard';
import { AddPhotos } from '../photo-upload/AddPhotos';
import type { SpotState, SpotStepProps } from './spotState';

export const SelectSpotPhotosScreen = ({ spot: known }: SpotStepProps) => {
  const { bottom } = useSafeAreaInsets();
  const { enclosureType, size } = useStepperState<SpotState>();
  // The spot handed to the step may hold little more than an id, so it is just the starting value
  // for the hook, whose spot the screen works with.
  const { spot } = useGetHostSpot(known.id, known);
  // Reads the spot on mount and again if the id changes. What the read returns is ignored here:
  // the photos on the screen come from the hook above.
  useEffect(() => void handled(readHostSpot(known.id)), [known.id]);
  // Held here and not in AddPhotos, because the Complete button must show as loading too while
  // photos are on their way.
  const [loadingPhotos, setLoadingPhotos] = useState(false);
  const { updateSpot } = useUpdateSpot();
  const navigation = useNavigation();
  const { busy, run } = useOneAtATime();
  const photos = spot.photos ?? [];

  const finish = () =>
    void run(async () => {
      // An enclosure type goes out in lower case, such as partially_fenced. An unanswered one
      // becomes undefined through the ?., whereas an unanswered size is sent as null.
      await updateSpot({
        variables: { id: known.id, enclosureType: enclosureType?.toLowerCase(), size },
      });
      // Reached only after the update has succeeded; if it fails, the host stays on this step and
      // the answers are still in the stepper.
      leadOn(navigation, () => openDashboard({ spot }));
    });

  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom: 24 + bottom }]}>
      <View style={styles.question}>
        <AmenityIcons.ScenicView size={64} />
        <SemiBoldM2 role="heading" align="center">
          What does your spot look like?
        </SemiBoldM2>
      </View>
      <AddPhotos
        spot={spot}
        spotPhotos={photos}
        parent={Parent.Spot}
        loadingPhotos={loadingPhotos}
        setLoadingPhotos={setLoadingPhotos}
      />
      {photos.length > 0 && <Button title="Complete" loading={busy || loadingPhotos} onPress={finish} />}
      <View>
        <SemiBoldP>There’s bad news... 😢</SemiBoldP>
        <RegularP>Spots without any photos usually get no bookings. Zero. Null. Niet.</RegularP>
      </View>
      <View>
        <SemiBoldP>...and great news! 🤩</SemiBoldP>
        <RegularP>
          Your phone’s camera will do! Just find 2 minutes to go outside and take some good photos. 🏞
        </RegularP>
      </View>
      <RegularP role="button" align="center" onPress={finish} style={[styles.later, textUnderline]}>
        I’ll do this later
      </RegularP>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  question: { alignItems: 'center', gap: 16 },
  later: { alignSelf: 'center', padding: 12 },
});
