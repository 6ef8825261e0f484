/*
 * Runs a three-step form through the stepper: two questions and a preview of their answers.
 * Question keeps its text in the stepper's state under the name in `field`, and Preview lists
 * whatever that state holds. The same component serves both questions, told apart by the props
 * given to their steps.
 */
import { createStaticNavigation, NavigationIndependentTree } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { View } from 'react-native';
import { Step } from '@/flows/stepper/Step';
import { Stepper } from '@/flows/stepper/Stepper';
import { useStepperState, useStepSubmit } from '@/flows/stepper/stepperContext';
import { useStepState } from '@/flows/stepper/useStepState';
import { Button } from '@/ui/buttons/Button';
import { Field } from '@/ui/fields/Field';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';

const Question = ({ field, question }: { field: string; question: string }) => {
  // The field name is the key of the answer, so two steps with the same name would share one text.
  // Until something is typed the answer is an empty string, which keeps the button below disabled,
  // also on the step that isn't marked as required.
  const [answer, setAnswer] = useStepState(field, '');
  const submit = useStepSubmit();
  return (
    <View style={{ padding: 16, gap: 16 }}>
      <SemiBoldM1>{question}</SemiBoldM1>
      <Field multiline value={answer} onChangeText={setAnswer} />
      <Button title="Save and continue" disabled={!answer} onPress={submit} />
    </View>
  );
};

const Preview = () => (
  <View style={{ padding: 16 }}>
    {Object.entries(useStepperState()).map(([field, answer]) => (
      <RegularP key={field}>{`${field}: ${answer}`}</RegularP>
    ))}
  </View>
);

const Form = () => (
  <Stepper>
    <Step
      title="Leave a comment"
      component={Question}
      props={{ field: 'comment', question: 'How was it?' }}
      required
    />
    <Step
      title="Leave note to host"
      component={Question}
      props={{ field: 'note', question: 'What should the host know?' }}
    />
    <Step title="Your review is ready" component={Preview} required />
  </Stepper>
);

const Navigation = createStaticNavigation(
  createStackNavigator({ screens: { Form }, screenOptions: { headerShown: false } }),
);

/**
 * A static navigation brings its own container, and nesting one inside another is an error unless
 * the inner tree is declared independent.
 */
export const Page = () => (
  <NavigationIndependentTree>
    <Navigation />
  </NavigationIndependentTree>
);
