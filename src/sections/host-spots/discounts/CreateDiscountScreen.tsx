/*
 * Draws the form for a discount code and leaves its state and requests to useDiscountForm. A
 * discount among the route's params means that an existing code is edited; without one the form
 * makes a new code. The screen itself keeps just whether the day picker is open. Saving and
 * expiring share one busy flag, so while one runs both buttons are disabled.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { SelectDayModal } from '@/ui/calendars/SelectDayModal';
import { CheckBox } from '@/ui/fields/CheckBox';
import { DateField } from '@/ui/fields/DateField';
import { LabeledField } from '@/ui/fields/LabeledField';
import { Labeled } from '@/ui/fields/Labeled';
import { Row } from '@/ui/layout/Row';
import { RegularP } from '@/ui/text/variants';
import { isExpired } from './discountRules';
import { useDiscountForm } from './useDiscountForm';

/** Makes a discount code, changes one, or ends it. */
export const CreateDiscountScreen = (props: HostScreenProps<'CreateDiscount', SpotEditParams>) => {
  // The discount is undefined for a new code, which also hides the button that expires it.
  const { spot, discount } = props.route.params;
  const form = useDiscountForm(props);
  const [isChoosingDay, setIsChoosingDay] = useState(false);
  const { bottom } = useSafeAreaInsets();
  useEffect(() => crashlyticsLog(`Create discount, id:${spot.id}`), [spot.id]);

  // The box carries the label for screen readers, since the visible text is a separate element
  // beside it.
  const question = (label: string, checked: boolean, onChecked: (checked: boolean) => void) => (
    <Row self="stretch" style={styles.question}>
      <CheckBox aria-label={label} checked={checked} onChecked={onChecked} />
      <RegularP flex={1}>{label}</RegularP>
    </Row>
  );

  // The amount is passed on as typed and gets its two decimals when the field loses focus, so "3"
  // turns into "3.00" without disturbing the typing. The expire button shows for a stored code
  // that hasn't run out yet. The day picker stands outside the scroll view and hands the applied
  // day to the form, while closing it merely resets the flag here.
  return (
    <>
      <KeyboardScrollView
        style={styles.screen}
        contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}
      >
        <LabeledField
          label="Discount code"
          placeholder="E.g. “FENN-5”"
          autoCapitalize="characters"
          autoCorrect={false}
          value={form.code}
          onChangeText={form.setCode}
        />
        <Labeled label="Expiration">
          <DateField value={form.day} placeHolder="Select a date" onPress={() => setIsChoosingDay(true)} />
        </Labeled>
        <LabeledField
          label="Discount value"
          keyboardType="numeric"
          selectTextOnFocus
          placeholder="0.00"
          value={form.amount}
          onChangeText={(text) => form.changeAmount(text)}
          onBlur={() => form.changeAmount(form.amount, true)}
          rightIcon={<RegularP>USD</RegularP>}
          style={styles.amount}
        />
        {question('Expires after one guest uses it', form.oneOff, form.setOneOff)}
        {question('Only for first-time Fennock guests', form.onlyFirstTime, form.setOnlyFirstTime)}
        {discount && !isExpired(discount) && (
          <WideButton
            title="Expire discount code"
            titleColor="alertError500"
            loading={form.expiring}
            disabled={form.busy}
            onPress={form.expire}
          />
        )}
        <Button title="Save discount code" loading={form.saving} disabled={form.busy} onPress={form.save} />
      </KeyboardScrollView>
      <SelectDayModal
        title="Select expiration date"
        currentDate={form.day}
        present={isChoosingDay}
        onApplyPress={form.setDay}
        onClose={() => setIsChoosingDay(false)}
      />
    </>
  );
};

/**
 * The amount is aligned to the right, and its padding of 56 keeps the digits clear of the "USD" on
 * that side.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16 },
  amount: { paddingRight: 56, textAlign: 'right' },
  question: { gap: 12, minHeight: 44 },
});
