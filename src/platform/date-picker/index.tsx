import DateTimePicker from '@react-native-community/datetimepicker';
import type { DatePickerComponent } from './types';

export const DatePicker: DatePickerComponent = ({ onChange, neutralButton, ...rest }) => (
  <DateTimePicker
    {...rest}
    display="spinner"
    minuteInterval={30}
    locale="en-US"
    is24Hour={false}
    themeVariant="light"
    onValueChange={(_, value) => onChange(value)}
    neutralButton={neutralButton && { label: neutralButton.label }}
    onNeutralButtonPress={neutralButton?.onPress}
  />
);
