import type { StyleRecord } from '@component-factory/base';
import type { ReactNode, Ref } from 'react';

export type VirtualizedListHandle = {
  /** Both go one item on, stay within the list and tell where they went. */
  next: () => number;
  prev: () => number;
  setIndex: (index: number) => void;
};

export type VirtualizedListProps<T> = {
  data: readonly T[];
  renderItem: (item: T, index: number) => ReactNode;
  /** "horizontal" turns pages. */
  mode?: 'horizontal' | 'vertical';
  /** An item's length, and the list's height where none is given. */
  itemSize: number;
  /** The item to show; to go back to the first one use the handle. */
  scrollToIndex?: number;
  onIndexChanged?: (index: number) => void;
  native?: {
    height?: number;
    width?: number;
    containerProps?: StyleRecord;
    /** The items are drawn again when it changes. */
    extraData?: unknown;
    /** The customer has turned to another page. */
    onSlide?: (direction: 'next' | 'prev', index: number) => void;
    /** How much of a page has to be seen for it to count. */
    itemVisiblePercentThreshold?: number;
  };
  /** For web pages only. */
  web?: object;
  ref?: Ref<VirtualizedListHandle>;
};
