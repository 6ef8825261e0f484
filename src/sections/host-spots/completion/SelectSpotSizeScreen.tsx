/*
 * Asks for the size of the spot in acres, as one of the listed sizes or as a typed number. The
 * local customText decides which of the two views shows, while the answer itself lives in the
 * state of the stepper. Listed and typed sizes both go through choose, which stores the number and
 * submits the step.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SPOT_SIZE_CREATION_OPTIONS } from '@/data/rules/spots/spotSizes';
import { useStepSubmit } from '@/flows/stepper/stepperContext';
import { useStepState } from '@/flows/stepper/useStepState';
import { Icons } from '@/icons/Icons';
import { Button } from '@/ui/buttons/Button';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { WideButton } from '@/ui/buttons/WideButton';
import { Field } from '@/ui/fields/Field';
import { Row } from '@/ui/layout/Row';
import { textUnderline } from '@/ui/styles/shadows';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { acresOf } from '../publish/size';

/**
 * Underlined text that acts as a button, for the less prominent way on or back in each view.
 */
const Link = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <RegularP role="button" align="center" onPress={onPress} style={[styles.link, textUnderline]}>
    {title}
  </RegularP>
);

export const SelectSpotSizeScreen = () => {
  const [size, setSize] = useStepState<number | null>('size', null);
  // undefined stands for the list of sizes, any string for the text field. The field opens with
  // the stored size, 2.5 as "2.5", or with an empty string if there is none, so an empty string
  // can't stand for the list.
  const [customText, setCustomText] = useState<string>();
  // Worked out on each render from the text, so 2,5 gives 2.5 as it is typed. Text that isn't a
  // number gives NaN, which disables Continue and so keeps NaN out of the stored size. While the
  // list shows, the result isn't used.
  const customSize = acresOf({ listed: null, custom: customText ?? null });
  const submit = useStepSubmit();
  const choose = (acres: number) => {
    setSize(acres);
    submit();
  };

  return (
    <View style={styles.page}>
      <View style={styles.question}>
        <Icons.RulerIcon size={64} />
        <SemiBoldM2 role="heading">How large is your spot?</SemiBoldM2>
      </View>
      {customText === undefined ? (
        <>
          <View style={styles.sizes}>
            {SPOT_SIZE_CREATION_OPTIONS.map(({ value, label }) => (
              <SecondaryButton
                key={value}
                title={label}
                size="large"
                disabled={value === size}
                onPress={() => choose(value)}
                style={styles.size}
              />
            ))}
          </View>
          <WideButton title="Custom size" onPress={() => setCustomText(size ? String(size) : '')} />
          <Link title="I’m not sure..." onPress={submit} />
        </>
      ) : (
        <>
          <Row self="stretch" style={styles.custom}>
            <Field
              aria-label="Spot size in acres"
              value={customText}
              onChangeText={setCustomText}
              keyboardType="numeric"
              maxLength={7}
              placeholder="0 acres"
              wrapperStyle={styles.field}
            />
            <Button
              title="Continue"
              disabled={Number.isNaN(customSize)}
              onPress={() => choose(customSize)}
              style={styles.field}
            />
          </Row>
          <Link
            title="Back to sizes..."
            onPress={() => {
              // Drops a custom size stored on an earlier pass; otherwise it would stay in the
              // stepper's state and be sent with the last step.
              setSize(null);
              // Brings the list back, which clearing the text to an empty string would not do.
              setCustomText(undefined);
            }}
          />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  question: { alignItems: 'center', gap: 16, paddingVertical: 16 },
  sizes: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  size: { flexBasis: '30%', flexGrow: 1, paddingHorizontal: 4 },
  custom: { gap: 12 },
  field: { flex: 1, width: 'auto' },
  link: { alignSelf: 'center', padding: 12 },
});
