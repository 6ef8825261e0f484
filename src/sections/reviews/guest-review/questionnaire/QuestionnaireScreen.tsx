/*
 * Asks about fencing, cleanliness, distractions and unexpected encounters, and saves the answers
 * to the draft. The questions write to the stepper's state by key, and this screen watches those
 * keys to decide which further questions and comment fields to show. Seeing or hearing dogs or
 * people brings up a question about encounters with them. The button appears once the
 * questionnaire is full, or once a saved one has been emptied.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Enclosure, Recommendation } from '@/data/schema/enumerations';
import { useCurrentStepperState } from '@/flows/stepper/stepperContext';
import { useCurrentStateWatch } from '@/flows/stepper/useCurrentStateWatch';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { IconTitleStart } from '@/ui/rows/IconTitleStart';
import { PageTitle } from '@/ui/text/PageTitle';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { isQuestionnaireFull, type ReviewState } from '../reviewState';
import type { ReviewStepProps } from '../reviewStep';
import { SaveButton } from '../SaveButton';
import { ANSWERS, isSeenOrHeard, questionnaireChanges } from './answers';
import { CheckboxQuestion } from './CheckboxQuestion';
import { CommentField } from './CommentField';
import { Question } from './Question';

const dogIcon = <AmenityIcons.AnimalPrint size={24} color={Palette.deepGray} />;
const peopleIcon = <Icons.PeopleIcon />;

/**
 * `as const` keeps the ids as literal types. As plain strings they would be accepted neither as
 * keys of the answers nor as the `id` of a question.
 */
const DISTRACTIONS = [
  { id: 'dogs', comment: 'dogsPresentComment', icon: dogIcon, what: 'dogs' },
  {
    id: 'animals',
    comment: 'domesticAnimalsPresentComment',
    icon: <Icons.ChickenIcon />,
    what: 'domestic animals',
  },
  { id: 'people', comment: 'peoplePresentComment', icon: peopleIcon, what: 'people' },
] as const;

/**
 * `about` names the distraction that has to be seen or heard before the question is asked.
 * Domestic animals have no such question.
 */
const ENCOUNTERS = [
  {
    about: 'dogs',
    id: 'dogsEncounters',
    comment: 'dogsEncountersComment',
    icon: dogIcon,
    question: 'Were there any other dogs unexpectedly in the spot or at the entrance?',
  },
  {
    about: 'people',
    id: 'peopleEncounters',
    comment: 'peopleEncountersComment',
    icon: peopleIcon,
    question: 'Were there any other people (including hosts) unexpectedly in the spot or at the entrance?',
  },
] as const;

/**
 * Places an icon beside a question, with the controls for its answer under the text.
 */
const Asked = ({ icon, question, children }: { icon: ReactNode; question: string; children: ReactNode }) => (
  <IconTitleStart>
    {icon}
    <View style={styles.question}>
      <RegularP>{question}</RegularP>
      {children}
    </View>
  </IconTitleStart>
);

/** Details for other guests. Answers bring up further questions. */
export const QuestionnaireScreen = ({ reservation, draft }: ReviewStepProps) => {
  // `record` is read when the button is pressed, to work out what has changed since the last save.
  // `live` is what the page is drawn from.
  const record = useCurrentStepperState<ReviewState>();
  const live = useCurrentStateWatch<ReviewState>(ANSWERS);
  // If dogs were heard and the answer for people is "No", only the question about dogs remains.
  // With neither seen nor heard the list is empty, and its heading disappears too.
  const encounters = ENCOUNTERS.filter(({ about }) => isSeenOrHeard(live[about]));

  // Lets a guest take back answers that were already saved. If the saved questionnaire was full
  // and no answer is left, the button still shows, so the emptying can be sent. In a review that
  // never had a full one, this stays false.
  const isCleared = !ANSWERS.some((name) => live[name]) && isQuestionnaireFull(draft.saved);
  // Fencing is asked about only at fully fenced spots; a reservation that doesn't carry its spot
  // skips the question. The button's handler has to return the promise of `draft.update`, because
  // `SaveButton` waits for it and doesn't go on to the next step if it fails.
  return (
    <KeyboardScrollView contentContainerStyle={styles.page}>
      <PageTitle>Tell us more</PageTitle>
      <RegularP>Help other dog owners by sharing some more details about your visit at this spot.</RegularP>
      {reservation.spot?.enclosureType === Enclosure.FullyFenced && (
        <>
          <SemiBoldP role="heading">Fencing at the spot</SemiBoldP>
          <Asked
            icon={<Icons.FenceOutlineIcon />}
            question="Was the fencing secure enough to contain your dog(s)?"
          >
            <Question id="fence" />
          </Asked>
        </>
      )}
      <SemiBoldP role="heading">Spot cleanliness</SemiBoldP>
      <Asked icon={<Icons.CleanIcon />} question="Was the spot as clean as expected?">
        <Question id="clean" />
      </Asked>
      <SemiBoldP role="heading">Triggers and distractions</SemiBoldP>
      {DISTRACTIONS.map(({ id, comment, icon, what }) => (
        <Asked key={id} icon={icon} question={`Could you see or hear other ${what} within 50ft of the spot?`}>
          <CheckboxQuestion id={id} />
          {isSeenOrHeard(live[id]) && (
            <CommentField
              id={comment}
              placeholder="Please share any details about the triggers and distractions."
            />
          )}
        </Asked>
      ))}
      {!!encounters.length && <SemiBoldP role="heading">Unexpected encounters</SemiBoldP>}
      {encounters.map(({ id, comment, icon, question }) => (
        <Asked key={id} icon={icon} question={question}>
          <Question id={id} />
          {live[id] === Recommendation.Yes && (
            <CommentField id={comment} placeholder="Provide any additional information (optional)" />
          )}
        </Asked>
      ))}
      <SaveButton
        title="Continue"
        show={isQuestionnaireFull(live) || isCleared}
        onPress={() => draft.update(questionnaireChanges(record, draft.saved))}
      />
    </KeyboardScrollView>
  );
};

const styles = StyleSheet.create({
  page: { gap: 16, paddingVertical: 24, paddingHorizontal: 16 },
  question: { gap: 12 },
});
