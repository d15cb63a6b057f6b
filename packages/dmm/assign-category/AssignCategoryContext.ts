import { createContext, useContextSelector } from '@vantor/core/screen-kit';
import type { RefObject } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { SearchStatus } from '#state/searches/types.ts';

/** What the parts of the page share on which transactions get a category. Each transaction is a card. */
export interface AssignCategoryContextValue {
  /** The position, in `transactionsIds`, of the card on the screen. */
  activeCategoryIndex: SharedValue<number>;
  setActiveCategoryIndex: (index: number) => void;
  /** The category that `setTransactionCategory` assigns. */
  selectedCategoryId: RefObject<string>;
  setSelectedCategoryId: (categoryId: string) => void;
  /** The category that the customer is asked to confirm. */
  pressedCategoryId: SharedValue<string | undefined>;
  setPressedCategoryId: (categoryId?: string) => void;
  /** The card that stands for several transactions shows that they are being changed. */
  isMulticardLoading: boolean;
  updateIsMulticardLoading: (isLoading: boolean) => void;
  /** Of the page, in points. */
  scrollY: SharedValue<number>;
  titleInfoHeight: SharedValue<number>;
  cardSliderRef: RefObject<{ scrollToIndex: (index: number) => void } | null>;
  searchInputRef: RefObject<{ clear?: () => void } | null>;
  /** The customer has left the page: an answer doesn't leave it again. */
  preventBackRef: RefObject<boolean>;
  /** The customer moves the cards: an answer doesn't. */
  preventAutomaticScrollRef: RefObject<boolean>;
  /** Absent until they are known. */
  transactionsIds?: readonly string[];
  status?: Pick<SearchStatus, 'transactions' | 'nextTransactionsPage'>;
  setTransactionCategory: (isAlsoForFutureTransactions: boolean) => void;
  /** Goes on to the next card that needs a category. */
  moveSliderToTransaction: () => void;
  /** Takes back a category that the service hasn't taken over. */
  clearLocalCategory: () => void;
  /** One card stands for several transactions. */
  isMulticard: boolean;
  isFromOneTransaction: boolean;
  isLastCard: boolean;
}

export const AssignCategoryContext = createContext<Partial<AssignCategoryContextValue>>({});

/** What a part of the page needs; on other pages all is absent. */
export const useAssignCategoryContext = <Part>(selector: (value: Partial<AssignCategoryContextValue>) => Part): Part =>
  useContextSelector(AssignCategoryContext, selector);
