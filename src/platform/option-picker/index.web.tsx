import { Palette } from '@/palette';
import type { OptionPickerComponent } from './types';

/** The browser's own control. Its frame shows when it has the focus of the keyboard. */
export const OptionPicker: OptionPickerComponent = ({ items, value, onChoose, disabled, ...rest }) => {
  const current = items.findIndex((item) => item.value === value);
  const again = items[current]?.opensMore && { value: current, label: items[current].label };
  return (
    <select
      disabled={disabled}
      value={current}
      onChange={({ target }) => {
        const chosen = items[Number(target.value)];
        if (chosen) onChoose(chosen.value);
      }}
      style={style}
      {...rest}
    >
      {/* Stands for what isn't offered, or for what opens more: a browser doesn't report the chosen option again. */}
      <option hidden {...(again || { value: -1 })} />
      {items.map(({ label }, index) => (
        <option key={index} value={index} style={optionStyle}>
          {label}
        </option>
      ))}
    </select>
  );
};

const style = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  border: 0,
  borderRadius: 4,
  background: 'transparent',
  color: 'transparent',
  appearance: 'none',
  // Smaller text makes a phone's browser zoom in.
  fontSize: 16,
} as const;

const optionStyle = { color: Palette.darkGray };
