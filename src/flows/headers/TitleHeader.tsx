import type { StackHeaderProps } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonHeader, type CommonHeaderProps } from './CommonHeader';
import { callHeaderParam, headerParam } from './headerParams';

export interface TitleHeaderProps extends CommonHeaderProps {
  title?: string;
  headerRight?: () => ReactNode;
}

const isFilled = (title: unknown): title is string => typeof title === 'string' && title !== '';

/** The header's own title, else what the screen set, else the title of the route's options. */
export const titleOf = ({ title, route, options }: Pick<TitleHeaderProps, 'title' | 'route' | 'options'>) =>
  [title, headerParam(route, 'pageTitle'), options.title].find(isFilled) ?? '';

/** What a back or close control does. */
export const leaveScreen = ({ navigation, route }: Pick<StackHeaderProps, 'navigation' | 'route'>) => {
  callHeaderParam(route, 'onBackHandler');
  if (headerParam(route, 'manualBack') !== true) navigation.goBack();
};

/** A way out, a title, and room for buttons. */
export const TitleHeader = ({
  left,
  children,
  headerRight,
  ...bar
}: CommonHeaderProps & { left: ReactNode; headerRight?: () => ReactNode; children: ReactNode }) => (
  <CommonHeader {...bar}>
    <View style={styles.left}>{left}</View>
    <View style={headerRight ? styles.title : styles.wideTitle}>{children}</View>
    <View style={styles.right}>{headerRight?.()}</View>
  </CommonHeader>
);

const styles = StyleSheet.create({
  left: { flex: 2, alignItems: 'flex-start' },
  title: { flex: 5 },
  /** With nothing at its right. */
  wideTitle: { flex: 8 },
  right: { flex: 2, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
