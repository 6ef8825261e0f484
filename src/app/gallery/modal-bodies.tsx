/*
 * Opens sheets by name and shows the rules, membership banners and spot selector beside them.
 * `Samples` describes each sheet as a name with its parameters, makes a button from each
 * description and hands the pressed one to `showModal`. Callbacks inside the parameters write
 * `answer`, which is printed at the top, so a press in a sheet can be seen on the page. `Page`
 * only supplies the provider, which has to sit above the component that calls `useShowModal`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { MultiModalProvider } from '@/flows/named-modals/MultiModalProvider';
import { type NamedModal, useShowModal } from '@/flows/named-modals/useShowModal';
import { BannerAboutOthersRules } from '@/flows/rules/BannerAboutOthersRules';
import { GuestRulesShared } from '@/flows/rules/GuestRulesShared';
import { HostRulesShared } from '@/flows/rules/HostRulesShared';
import { RoamcardBaner } from '@/flows/membership-offer/RoamcardBaner';
import { SpotsSelector } from '@/flows/spot-selector/SpotsSelector';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';

const SPOTS = [
  { id: '1', title: 'Hilltop meadow with a view over the whole valley and its river' },
  { id: '2', title: 'Cedar yard' },
];
/**
 * The second dog has no `breeds`, so the picker is shown both with and without them.
 */
const DOGS = [
  { id: '1', name: 'Biscuit', breeds: ['Beagle', 'Border Collie'] },
  { id: '2', name: 'Maple' },
];

const Samples = () => {
  const { showModal } = useShowModal();
  // Holds the spot object itself, not its id, and starts with the first of the same list that the
  // selector is given.
  const [spot, setSpot] = useState(SPOTS[0]);
  const [answer, setAnswer] = useState('nothing yet');
  // Used by the membership sheet and by both banners, so "learn more" doesn't tell which of them
  // was pressed.
  const learn = () => setAnswer('learn more');

  // The key is both the button's title and its React key, so it must be unique, and the buttons
  // appear in the order written here. The table is built inside the component because its
  // callbacks need `setAnswer`. That state is text, so other values go through `String`: applying
  // 30 days shows "Answered: 30".
  const modals: Record<string, NamedModal> = {
    'Text and button': {
      name: ModalsName.TextButton,
      params: {
        title: 'Top spot',
        boldText: 'What is this?',
        text: 'Top spots represent the top tier of spots. They consistently provide amazing experiences to guests.',
      },
    },
    'Calendar info': {
      name: ModalsName.CalendarInfo,
      params: { onInfoPress: () => setAnswer('the help page') },
    },
    Membership: { name: ModalsName.Roamcard, params: { onLearnPress: learn } },
    'Dog picker': {
      name: ModalsName.PickerDogs,
      params: { dogs: DOGS, onPress: ({ name }) => setAnswer(String(name)) },
    },
    'Availability window': {
      name: ModalsName.AvailabilityWindow,
      params: { type: 'guest', selected: 30, onApplyPress: (days) => setAnswer(String(days)) },
    },
    'Chat settings': { name: ModalsName.AutoMessages },
  };

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SemiBoldM1>Sheets</SemiBoldM1>
      <RegularP>{`Answered: ${answer}`}</RegularP>
      {Object.entries(modals).map(([title, modal]) => (
        <SecondaryButton key={title} title={title} onPress={() => showModal(modal)} />
      ))}
      <SemiBoldM1>Spot selector</SemiBoldM1>
      <SpotsSelector spots={SPOTS} currentSpot={spot} setCurrentSpot={setSpot} />
      <SemiBoldM1>Membership</SemiBoldM1>
      <RoamcardBaner onOpenPress={learn} />
      <RoamcardBaner hasRoamcardTrial onOpenPress={learn} />
      <SemiBoldM1>Guests’ rules</SemiBoldM1>
      <GuestRulesShared />
      <BannerAboutOthersRules bannerAbout={ModalsName.HostRules} />
      <SemiBoldM1>Hosts’ rules</SemiBoldM1>
      <HostRulesShared />
      <BannerAboutOthersRules bannerAbout={ModalsName.GuestRules} />
    </ScrollView>
  );
};

/** The rules, the membership's banner, the spot selector, and the sheets that open by name. */
export const Page = () => (
  <MultiModalProvider>
    <Samples />
  </MultiModalProvider>
);

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
});
