import { type Ref, useRef } from 'react';
import {
  type HostInstance,
  type LayoutChangeEvent,
  SectionList,
  type SectionListProps,
  View,
  type ViewProps,
} from 'react-native';
import { type PagedProps, type PagingProps, usePaging } from './usePaging';

interface PagedSectionListProps<Item, Section>
  extends Omit<SectionListProps<Item, Section>, PagedProps>, PagingProps {
  ref?: Ref<SectionList<Item, Section>>;
  /** With another one the list is new: it measures its rows anew, and still knows which page has failed. */
  listKey?: string;
}

/**
 * A cell of a list whose headings are pinned. What pins a heading wraps it once more, where it stands at 0; its list
 * has to know where it really stands, or the room for the rows out of sight is wrong and throws who scrolls. That is
 * where the cell before it ends: in a browser a pinned heading has the place where it is pinned.
 */
const Cell = ({ onLayout, ...cell }: ViewProps) => {
  const view = useRef<View>(null);
  const endOfCellBefore = () => {
    const before = view.current?.parentElement?.previousElementSibling as HostInstance | null;
    return before ? before.offsetTop + before.offsetHeight : 0;
  };
  const tellPlace = (event: LayoutChangeEvent) => {
    const { layout } = event.nativeEvent;
    const y = layout.y || endOfCellBefore();
    onLayout?.({ ...event, nativeEvent: { ...event.nativeEvent, layout: { ...layout, y } } });
  };
  return <View ref={view} {...cell} onLayout={tellPlace} />;
};

/** The same as `PagedList` with its items in sections, none of which is empty. */
export const PagedSectionList = <Item, Section>({
  paging,
  failureText,
  empty,
  sections,
  listKey,
  ...list
}: PagedSectionListProps<Item, Section>) => (
  <SectionList
    key={listKey}
    onEndReachedThreshold={0}
    CellRendererComponent={list.stickySectionHeadersEnabled ? Cell : undefined}
    {...list}
    sections={sections}
    {...usePaging({ paging, failureText, empty }, sections.at(-1)?.data.at(-1))}
  />
);
