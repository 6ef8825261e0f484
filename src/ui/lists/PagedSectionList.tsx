import type { Ref } from 'react';
import { SectionList, type SectionListProps } from 'react-native';
import { type PagedProps, type PagingProps, usePaging } from './usePaging';

interface PagedSectionListProps<Item, Section>
  extends Omit<SectionListProps<Item, Section>, PagedProps>, PagingProps {
  ref?: Ref<SectionList<Item, Section>>;
}

/** The same as `PagedList` with its items in sections, none of which is empty. */
export const PagedSectionList = <Item, Section>({
  paging,
  failureText,
  empty,
  sections,
  ...list
}: PagedSectionListProps<Item, Section>) => (
  <SectionList
    onEndReachedThreshold={0}
    {...list}
    sections={sections}
    {...usePaging({ paging, failureText, empty }, sections.at(-1)?.data.at(-1))}
  />
);
