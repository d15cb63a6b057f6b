import { useHandler } from '@component-factory/base';
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectNextClosestUncategorizedIndex } from '#state/transactions/selectors.ts';

interface CardsInARow {
  transactionsIds: readonly string[];
  activeCategoryIndex: number;
  setActiveCategoryIndex: (index: number) => void;
  /** Of the card in front. */
  selectedCategoryId?: string;
}

/** Brings the next card that needs a category to the front; not while the customer is asked about the one that is there. */
export const useNextCard = ({ transactionsIds, activeCategoryIndex, setActiveCategoryIndex, selectedCategoryId }: CardsInARow) => {
  const store = useStore<DmmRootState>();
  const preventAutomaticScrollRef = useRef(false);
  const [pressedCategoryId, press] = useState<string>();
  const isDue = useRef(false);

  const moveSliderToTransaction = useHandler((isAsked: boolean = pressedCategoryId !== undefined) => {
    isDue.current = isAsked;
    const isAtNextCard = selectedCategoryId === UN_CATEGORIZED_ID; // the customer was faster
    if (isAsked || isAtNextCard || preventAutomaticScrollRef.current) return;
    const choice = { transactionIds: transactionsIds, currentIndex: activeCategoryIndex };
    const index = selectNextClosestUncategorizedIndex(store.getState(), choice);
    if (index >= 0) setActiveCategoryIndex(index);
  });
  const setPressedCategoryId = useHandler((categoryId?: string) => {
    press(categoryId);
    if (!categoryId && isDue.current) moveSliderToTransaction(false);
  });
  return { preventAutomaticScrollRef, pressedCategoryId, setPressedCategoryId, moveSliderToTransaction };
};
