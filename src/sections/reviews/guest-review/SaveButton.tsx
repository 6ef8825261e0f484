import { Keyboard } from 'react-native';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useStepperContext } from '@/flows/stepper/stepperContext';
import { WideButton } from '@/ui/buttons/WideButton';

interface SaveButtonProps {
  show: boolean;
  /** May start a save. The next step waits for one that is handed back, and for no other. */
  onPress?: () => Promise<unknown> | void;
  title?: string;
}

/** Leads from a step of the wizard to the next one. */
export const SaveButton = ({ show, onPress, title = 'Save and continue' }: SaveButtonProps) => {
  const { submit, isSubmitting, setSubmitting } = useStepperContext();
  const { run } = useOneAtATime();

  const save = () => {
    Keyboard.dismiss();
    void run(async () => {
      const result = onPress?.();
      if (result) {
        setSubmitting(true);
        await result.finally(() => setSubmitting(false));
      }
      submit();
    });
  };
  return show && <WideButton title={title} loading={isSubmitting} onPress={save} />;
};
