/*
 * Draws the questions from landingTexts as pressable rows that unfold their answer in place. State
 * holds the wording of the open question instead of a flag per row, so opening one row closes the
 * one before it. Undefined stands for all rows closed.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { cardShadowStyle } from '@/ui/styles/shadows';
import { MediumP, RegularP } from '@/ui/text/variants';
import { QUESTIONS } from './landingTexts';

/** Questions of new hosts; one answer shows at a time. */
export const HostFAQ = () => {
  // The wording is also the React key of the row, so every question must be unique: two equal ones
  // would clash as keys and open together.
  const [openRow, setOpenRow] = useState<string>();
  return (
    <View>
      {QUESTIONS.map(({ question, answer }) => {
        // Pressing the open row sets undefined again and folds it; pressing another row replaces
        // the value in one step.
        const isOpen = openRow === question;
        return (
          <TouchableOpacity
            key={question}
            accessibilityRole="button"
            aria-expanded={isOpen}
            onPress={() => setOpenRow(isOpen ? undefined : question)}
            style={[styles.row, isOpen && styles.open]}
          >
            <Row self="stretch" content="space-between">
              <MediumP color={isOpen ? 'primaryGreen500' : 'darkGray'} style={styles.question}>
                {question}
              </MediumP>
              {isOpen ? (
                <Icons.LineIcon color={Palette.lightGray} />
              ) : (
                <Icons.PlusOutlineIcon color={Palette.primaryGreen500} />
              )}
            </Row>
            {isOpen && <RegularP>{answer}</RegularP>}
          </TouchableOpacity>
        );
      })}
    </View>
  );
};

/**
 * Neighbouring rows overlap by one pixel, so the open row needs its zIndex to keep the next row
 * from painting over its lower edge and shadow.
 */
const styles = StyleSheet.create({
  row: {
    gap: 12,
    // The borders of two neighbours are one line.
    marginBottom: -1,
    paddingHorizontal: 16,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Palette.fogGray,
    backgroundColor: Palette.white,
  },
  open: { zIndex: 1, ...cardShadowStyle },
  question: { width: '70%' },
});
