/*
 * Builds the pages that stand in for account tabs while nobody is signed in: a title, the sign-up
 * block and, if given, more content below. The three screens here differ only in their title and
 * their `createdFrom`, which goes through to `SignUpBlock` together with `navigation`.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CreatedFrom } from '@/data/schema/createdFrom';
import type { Navigation } from '@/flows/navigation/types';
import { Palette } from '@/palette';
import { PageTitle } from '@/ui/text/PageTitle';
import { SignUpBlock, type SignUpBlockProps } from './sign-up/SignUpBlock';

/**
 * Includes the props of `SignUpBlock`. Whatever is neither title nor children is spread into that
 * block, so a prop added there can be passed here without a change.
 */
interface NoAuthTabProps extends PropsWithChildren<SignUpBlockProps> {
  title: string;
}

/** A tab that takes an account, as it is while nobody is signed in. */
export const NoAuthTab = ({ title, children, ...block }: NoAuthTabProps) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
    <PageTitle margin={{ bottom: 24 }}>{title}</PageTitle>
    <SignUpBlock {...block} />
    {children}
  </ScrollView>
);

interface NoAuthScreenProps {
  navigation: Navigation;
}

/**
 * Passes no children, so the page ends with the sign-up block.
 */
export const NoAuthChatScreen = ({ navigation }: NoAuthScreenProps) => (
  <NoAuthTab title="Chat" createdFrom={CreatedFrom.ChatApp} navigation={navigation} />
);

export const NoAuthVisitsScreen = ({ navigation }: NoAuthScreenProps) => (
  <NoAuthTab title="Visits" createdFrom={CreatedFrom.AppVisit} navigation={navigation} />
);

export const NoAuthPlaymatesScreen = ({ navigation }: NoAuthScreenProps) => (
  <NoAuthTab title="Playmate Finder" createdFrom={CreatedFrom.PlaymatesApp} navigation={navigation} />
);

/**
 * `flexGrow` lets short content fill the height of the tab, while longer content still scrolls.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Palette.white },
  content: { flexGrow: 1, paddingTop: 24, paddingHorizontal: 16, paddingBottom: 32 },
});
