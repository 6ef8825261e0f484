import { FlatList, type FlatListProps } from 'react-native';
import { type PagedProps, type PagingProps, usePaging } from './usePaging';

type PagedListProps<Item> = Omit<FlatListProps<Item>, PagedProps> & PagingProps;

/** A list that the server hands out page by page: see `usePaging`. */
export const PagedList = <Item,>({ paging, failureText, empty, data, ...list }: PagedListProps<Item>) => (
  <FlatList
    onEndReachedThreshold={0}
    {...list}
    data={data}
    {...usePaging({ paging, failureText, empty }, data?.[data.length - 1])}
  />
);
