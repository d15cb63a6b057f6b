import type { InputFieldHandle } from '@component-factory/components';
import { createContext, useContextSelector } from '@vantor/core/screen-kit';
import type { RefObject } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { Cards } from './useCards.ts';

/** What the parts of the page share on which transactions get a category. */
export interface AssignCategoryContextValue extends Cards {
  /** The place, in `transactionsIds`, of the card in front. The cards turn to another one. */
  activeCategoryIndex: number;
  setActiveCategoryIndex: (index: number) => void;
  /** That the card in front has, or is getting. */
  selectedCategoryId?: string;
  /** That the customer is asked to confirm. */
  pressedCategoryId?: string;
  setPressedCategoryId: (categoryId?: string) => void;
  /** Gives the card in front a category. */
  setTransactionCategory: (categoryId: string, isAlsoForFutureTransactions: boolean) => void;
  /** Of the page, in points, as is the next one. */
  scrollY: SharedValue<number>;
  titleInfoHeight: SharedValue<number>;
  searchInputRef: RefObject<InputFieldHandle | null>;
  /** The customer turns the cards by hand: they don't turn by themselves any more. */
  preventAutomaticScrollRef: RefObject<boolean>;
}

export const AssignCategoryContext = createContext<Partial<AssignCategoryContextValue>>({});

/** What a part of the page needs; on other pages all is absent. */
export const useAssignCategoryContext = <Part>(selector: (value: Partial<AssignCategoryContextValue>) => Part): Part =>
  useContextSelector(AssignCategoryContext, selector);
