/*
 * Renders one automated message as a titled switch and, while it is on, a note, a text field and
 * any error. It keeps no state: the switch and the field report changes through callbacks, and the
 * new values come back as props. Switching off removes the field from the screen but not the text,
 * which the owner holds.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { ColoredSwitch } from '@/ui/fields/ColoredSwitch';
import { Field } from '@/ui/fields/Field';
import { Row } from '@/ui/layout/Row';
import { MediumS2, RegularP, RegularS1, SemiBoldP } from '@/ui/text/variants';

interface AutoMessageProps {
  title: string;
  note: string;
  placeholder: string;
  on: boolean;
  onSwitch: (on: boolean) => void;
  text: string;
  onChangeText: (text: string) => void;
  /**
   * Shows the error line and the field's error status, but only while the message is on, since
   * both sit inside that branch. The caller decides when it is set; an empty text alone marks
   * nothing.
   */
  textMissing: boolean;
}

/** A message that can be switched on, and then written. */
export const AutoMessage = ({
  title,
  note,
  placeholder,
  on,
  onSwitch,
  text,
  onChangeText,
  textMissing,
}: AutoMessageProps) => (
  <>
    <Row self="stretch" content="space-between" margin={{ top: 24 }}>
      <RegularP>{title}</RegularP>
      <ColoredSwitch aria-label={title} value={on} onChange={onSwitch} />
    </Row>
    {on && (
      <>
        <Row items="flex-start" self="stretch" style={styles.note}>
          <Icons.CheckmarkOutlineIcon color={Palette.primaryGreen500} />
          <RegularS1 flex={1} margin={{ left: 8 }}>
            {note}
          </RegularS1>
        </Row>
        <SemiBoldP margin={{ bottom: 8 }}>Message</SemiBoldP>
        {textMissing && (
          <MediumS2 color="alertError500" margin={{ bottom: 4 }}>
            This field is required
          </MediumS2>
        )}
        <Field
          multiline
          aria-label={title}
          value={text}
          onChangeText={onChangeText}
          placeholder={placeholder}
          status={textMissing ? 'error' : undefined}
          style={styles.field}
        />
      </>
    )}
  </>
);

const styles = StyleSheet.create({
  note: { marginVertical: 16, padding: 12, borderRadius: 8, backgroundColor: Palette.honeyDew },
  field: { height: 136 },
});
