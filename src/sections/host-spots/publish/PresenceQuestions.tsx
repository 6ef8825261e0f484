/*
 * Asks three optional questions about what can be heard or seen from the spot. The answers live
 * together in the form's `presence` object, under the key that each question names, and a press on
 * a question's title opens its help text in a modal.
 */
import { View } from 'react-native';
import { PRESENT } from '@/data/rules/spots/spotOptions';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { PickerSelect } from '@/ui/pickers/PickerSelect';
import { MediumP, RegularP } from '@/ui/text/variants';
import { ANIMALS_AUDIBLE, DOGS_AUDIBLE, PEOPLE_AUDIBLE } from '../helpTexts';
import { optionsOf } from './options';
import type { PublishForm } from './usePublishForm';

/**
 * `as const` keeps the keys as literals, so `presence[answer]` is checked against the form's own
 * fields.
 */
const QUESTIONS = [
  { answer: 'dogsPresent', title: 'Other dogs audible or visible from spot', help: DOGS_AUDIBLE },
  {
    answer: 'domesticAnimalsPresent',
    title: 'Other domestic animals audible or visible from spot',
    help: ANIMALS_AUDIBLE,
  },
  { answer: 'peoplePresent', title: 'Other people audible or visible from spot', help: PEOPLE_AUDIBLE },
] as const;

const ANSWERS = optionsOf(PRESENT);

/**
 * Gives a bare array, so each question is a direct child of the form's scroll content and takes
 * its gap. setPresence replaces the whole object, hence the spread; a null from the picker is
 * stored as undefined.
 */
export const PresenceQuestions = ({ form }: { form: PublishForm }) => {
  const { presence, setPresence } = form;
  const { showModal } = useShowModal();
  return QUESTIONS.map(({ answer, title, help }) => (
    <View key={answer}>
      <Row
        self="stretch"
        hitSlop={10}
        margin={{ bottom: 8 }}
        onPress={() =>
          showModal({ name: ModalsName.TextButton, params: { title: 'Spot details', text: help } })
        }
      >
        <MediumP flex={1}>
          {title} <RegularP>(optional)</RegularP>
        </MediumP>
        <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
      </Row>
      <PickerSelect
        aria-label={title}
        items={ANSWERS}
        value={presence[answer]}
        onChange={(value) => setPresence({ ...presence, [answer]: value ?? undefined })}
        placeholder="Not selected"
      />
    </View>
  ));
};
