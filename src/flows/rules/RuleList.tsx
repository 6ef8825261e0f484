/*
 * Lays out safety rules as a column of icons with text, for guests and hosts alike.
 */
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconTitleStart } from '@/ui/rows/IconTitleStart';
import { RegularP } from '@/ui/text/variants';

export interface Rule {
  icon: ReactElement;
  /**
   * Also the React key of the rule, so it must be unique within its list.
   */
  text: string;
}

export interface RulesProps {
  style?: StyleProp<ViewStyle>;
  /** Laid over the style of each rule. */
  pointStyle?: StyleProp<ViewStyle>;
}

export const RuleList = ({ rules, style, pointStyle }: RulesProps & { rules: readonly Rule[] }) => (
  <View style={style}>
    {rules.map(({ icon, text }) => (
      <IconTitleStart key={text} style={[styles.rule, pointStyle]}>
        {icon}
        <RegularP>{text}</RegularP>
      </IconTitleStart>
    ))}
  </View>
);

/**
 * Comes first in the style array, so `pointStyle` can override the margin.
 */
const styles = StyleSheet.create({
  rule: { marginBottom: 24 },
});
