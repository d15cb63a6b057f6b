import type { ElementSizeKey, SxColor } from '@component-factory/base';
import type { FlashListRef } from '@shopify/flash-list';
import type { ReactNode, Ref } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { FlashTransactionItem } from '#state/transactions/FlashTransactionItem.ts';

export type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

export interface TransactionsListSectionsProps {
  data: readonly FlashTransactionItem[];
  listHeaderComponent?: ReactNode;
  searchComponent?: ReactNode;
  /** Below the last row. */
  listFooterComponent?: ReactNode;
  /** In place of the rows, when there are none. */
  listEmptyComponent?: ReactNode;
  /** A few rows within a larger page. */
  preview?: boolean;
  /** The header scrolls away, and the search stays at the top. */
  headerAboveSearch?: boolean;
  /** The header floats over the rows, together with the search. */
  stickyHeader?: boolean;
  /** There is a search only while transactions are being selected. */
  hideSearchOnScroll?: boolean;
  /** Keeps the first row below what floats over the list, in points. */
  headerHeight?: number;
  searchText?: string;
  /** Dims the rows, which are those of the search before. */
  isSearching?: boolean;
  /** Behind a search that stays at the top. */
  searchBackgroundColor?: SxColor;
  /** Marks what the search has found in the rows. */
  showSearchHighlights?: boolean;
  iconSize?: ElementSizeKey;
  disableMultipleSelection?: boolean;
  /** Of a preview. */
  disableScroll?: boolean;
  onScroll?: ScrollHandler;
  onEndReached?: () => void;
  /** Scrolls the list; empty for a preview. */
  ref?: Ref<FlashListRef<FlashTransactionItem>>;
}
