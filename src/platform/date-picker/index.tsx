/*
 * Wraps the community date picker so that its three callbacks stay the same functions for as long
 * as the component is mounted. They are created once in state and read the caller's current
 * handlers from a ref.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { useLayoutEffect, useRef, useState } from 'react';
import type { DatePickerComponent } from './types';

export const DatePicker: DatePickerComponent = ({ onChange, onDismiss, neutralButton, ...rest }) => {
  const latest = useRef({ onChange, onDismiss, neutralButton });
  // Without a dependency list this runs after every commit, so the callbacks reach the handlers of
  // the latest drawing that took effect.
  useLayoutEffect(() => {
    latest.current = { onChange, onDismiss, neutralButton };
  });
  // Each new function would set Android's open dialog back to the value, and lose what is being chosen there.
  const [reports] = useState(() => ({
    onValueChange: (_: unknown, value: Date) => latest.current.onChange(value),
    onDismiss: () => latest.current.onDismiss?.(),
    onNeutralButtonPress: () => latest.current.neutralButton?.onPress(),
  }));
  return (
    <DateTimePicker
      {...rest}
      {...reports}
      display="spinner"
      minuteInterval={30}
      locale="en-US"
      is24Hour={false}
      themeVariant="light"
      neutralButton={neutralButton && { label: neutralButton.label }}
    />
  );
};
