import type { ReactNode, RefObject } from 'react';

/** The first and the last character of a match. */
export type HighlightRange = readonly [start: number, end: number];

export type SelectOption = {
  key: string;
  /** The text that is shown. */
  value: string;
  searchValue?: string;
  /** The one row that stands where a search found none. */
  type: 'item' | 'no-results';
  selected?: boolean;
  /** What the caller gave, with its place in the caller's list. */
  option?: Readonly<Record<string, unknown>> & { index: number };
  highlightIndices?: readonly HighlightRange[];
};

/** An option as a row is drawn from it. */
export type SelectRow = SelectOption & {
  index: number;
  highlighted?: boolean;
  onPress?: () => void;
  onPointerEnter?: () => void;
};

export type SelectListProps = {
  options?: readonly SelectOption[];
  isSelected: (option: SelectOption) => boolean;
  handleOnChangeSelection: (option: SelectOption) => void;
  renderItem?: (row: SelectRow) => ReactNode;
  highlightedIndex?: number;
  setHighlightedIndex: (index: number) => void;
  /** What moved the highlight last. */
  highlightOrigin: RefObject<'keyboard' | 'mouse'>;
  /** Gives the rows what the search matched. */
  highlightMatches?: boolean;
  searchQuery?: string;
  popupHeight?: number;
  popupWidth?: number;
  estimatedItemSize?: number;
};
