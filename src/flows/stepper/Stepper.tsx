import { Children, type ComponentType, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import type { StepProps } from './Step';
import { StepperContext } from './stepperContext';
import { StepperHeader, type StepperHeaderProps } from './StepperHeader';
import { Transition } from './Transition';
import { useStepper } from './useStepper';

interface StepperProps {
  /** The steps write into this very record. */
  initialState?: object;
  initialStep?: number;
  CustomHeader?: ComponentType<StepperHeaderProps>;
  /** `Step` elements, and gaps for those that are left out. */
  children?: ReactNode;
  /** Anything else goes to every step's component. */
  [shared: string]: unknown;
}

/** A form of several screens within one: the steps share a record and slide in one after the other. */
export const Stepper = ({
  initialState,
  initialStep = 0,
  CustomHeader = StepperHeader,
  children,
  ...shared
}: StepperProps) => {
  const steps = Children.toArray(children)
    .filter((child) => isValidElement<StepProps>(child))
    .map(({ props }) => props);
  const { step, index, operations } = useStepper(steps, initialState ?? {}, initialStep);
  if (!step) return null;

  const { id, title, required, props } = step;
  const { isSubmitting, goBack, skip } = operations;
  const Component = step.component as ComponentType<{ isSubmitting: boolean }>;
  return (
    <StepperContext value={operations}>
      <View style={styles.stepper}>
        <CustomHeader
          title={title}
          index={index}
          stepsCount={steps.length}
          required={required}
          isSubmitting={isSubmitting}
          onBackPress={goBack}
          onSkipPress={skip}
        />
        <Transition id={id} index={index}>
          <Component {...props} {...shared} isSubmitting={isSubmitting} />
        </Transition>
      </View>
    </StepperContext>
  );
};

const styles = StyleSheet.create({
  stepper: { flex: 1, backgroundColor: Palette.white },
});
