/*
 * Lays out the survey form in a modal sheet: two choice questions, five text questions and a
 * submit button. Answers, saving and the sheet's own props come from `useSurvey`; this component
 * only ties each question to its key. An edit goes through `answer(key, value)`, and the new value
 * comes back in `answers`, from which the question is drawn again.
 */
import { StyleSheet, View } from 'react-native';
import { FennockSurveyDisappointmentLevel, FennockSurveyHasRecommended } from '@/data/schema/enumerations';
import { Button } from '@/ui/buttons/Button';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { MediumP, SemiBoldM2, SemiBoldP } from '@/ui/text/variants';
import { ChoiceQuestion } from './ChoiceQuestion';
import { TextQuestion } from './TextQuestion';
import { type SavedSurvey, useSurvey } from './useSurvey';

const { VeryDisappointed, SomewhatDisappointed, NotDisappointed, NoLongerUse } =
  FennockSurveyDisappointmentLevel;

/**
 * Shown in this order. The label is also the name by which screen readers announce the radio
 * button, while the value is what gets stored as the answer.
 */
const DISAPPOINTMENT_LEVELS = [
  { label: 'Very disappointed', value: VeryDisappointed },
  { label: 'Somewhat disappointed', value: SomewhatDisappointed },
  { label: "Not disappointed (it really isn't that useful)", value: NotDisappointed },
  { label: 'N/A - I no longer use Fennock', value: NoLongerUse },
];

/**
 * The answer is an enumeration value and not a boolean, as the choice question takes strings. Null
 * remains free to mean that nothing was chosen.
 */
const YES_NO = [
  { label: 'Yes', value: FennockSurveyHasRecommended.Yes },
  { label: 'No', value: FennockSurveyHasRecommended.No },
];

/**
 * The keys whose answers are free text. The two choice questions are left out, so `textQuestion`
 * can't be called with their keys.
 */
type TextAnswer =
  'alternativeProduct' | 'description' | 'mainBenefit' | 'targetUsers' | 'improvementSuggestions';

interface SurveySheetProps {
  /**
   * The answers given so far. `SurveyModal` mounts the sheet only after the user has loaded, so
   * the form never starts from answers that are still on their way.
   */
  saved: SavedSurvey;
  onModalHide: () => void;
}

export const SurveySheet = ({ saved, onModalHide }: SurveySheetProps) => {
  const { answers, answer, submit, loading, sheet } = useSurvey(saved, onModalHide);
  // Called as a plain function and not used as a component. A component defined here would be a
  // new type on each render, and React would remount the field, losing the focus while the user
  // types.
  const textQuestion = (key: TextAnswer, question: string) => (
    <TextQuestion question={question} answer={answers[key]} onAnswer={(text) => answer(key, text)} />
  );

  // The title stands after the spread, so it wins over a title that `sheet` might carry.
  return (
    <CommonModal {...sheet} title="Fennock survey">
      <ModalBody>
        <View style={styles.questions}>
          <SemiBoldM2>
            Mind if we ask you some general questions about your overall Fennock experience?
          </SemiBoldM2>
          <ChoiceQuestion
            question={<SemiBoldP>How would you feel if you could no longer use Fennock?</SemiBoldP>}
            options={DISAPPOINTMENT_LEVELS}
            answer={answers.disappointmentLevel}
            onAnswer={(level) => answer('disappointmentLevel', level)}
          />
          {textQuestion(
            'alternativeProduct',
            'What would you likely use as an alternative if Fennock were no longer available?',
          )}
          <ChoiceQuestion
            question={<MediumP>Have you recommended Fennock to anyone?</MediumP>}
            options={YES_NO}
            answer={answers.hasRecommended}
            onAnswer={(value) => answer('hasRecommended', value)}
          />
          {textQuestion(
            'description',
            "How would you describe Fennock to someone who isn't familiar with it?",
          )}
          {textQuestion('mainBenefit', 'What is the main benefit you receive from Fennock?')}
          {textQuestion('targetUsers', 'What type of people do you think would most benefit from Fennock?')}
          {textQuestion('improvementSuggestions', 'How can we improve Fennock for you?')}
          <Button title="Submit" loading={loading} onPress={() => void submit()} />
        </View>
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  questions: { gap: 24 },
});
