import { useHandler } from '@component-factory/base';
import type { InputFieldHandle } from '@component-factory/components';
import { compact } from 'es-toolkit';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { useSelector, useStore } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NONE } from '#state/none.ts';
import { AssignCategoryContext } from './AssignCategoryContext.ts';
import { TITLE_INFO_HEIGHT } from './sizes.ts';
import { selectSharedCategoryId } from './selectSharedCategoryId.ts';
import { useCards } from './useCards.ts';
import { useConclusion } from './useConclusion.ts';
import { useNextCard } from './useNextCard.ts';
import { useSetCategory } from './useSetCategory.ts';

/** Milliseconds in which the customer sees the new category on its card. */
const GLANCE = 400;

const { assignCategoryForFuture, changeCategoryForFuture } = DmmFirebaseActionEventsCreators;
const { clearAllSelectedTransactions, clearCurrentCategorization, updateSelectionMode } = DMMActions.transactions;

/** Which transactions get a category, and how the page goes on when one has got it. */
export const AssignCategoryContextProvider = ({ children }: { children: ReactNode }) => {
  const store = useStore<DmmRootState>();
  const { goBack } = useDmmNavigation();
  const { params = {} } = useRouteDMM<typeof DMMPaths.DMM_ASSIGN_CATEGORY>();
  const isForHost = Boolean(params.initialContext?.isToCategorize);
  const [activeCategoryIndex, setActiveCategoryIndex] = useState(0);
  const searchInputRef = useRef<InputFieldHandle>(null);
  const scrollY = useSharedValue(0);
  const titleInfoHeight = useSharedValue(TITLE_INFO_HEIGHT);

  const { cards, isWalk, isComplete, isFromList, keepSelection } = useCards(activeCategoryIndex);
  const { transactionsIds = NONE, isMulticard, isFromOneTransaction } = cards;
  const [openedWith] = useState(isWalk || isForHost ? NONE : transactionsIds);
  useEffect(
    () => () => {
      store.dispatch(clearCurrentCategorization([...openedWith]));
    },
    [store, openedWith],
  );

  const isRun = isWalk && Boolean(params.shouldGoToConclusionAfterCategorization);
  useConclusion({ isComplete: isRun && isComplete, cycleIds: params.cycleIds, transactionsIds });
  const idsInFront = isMulticard ? transactionsIds : compact([transactionsIds[activeCategoryIndex]]);
  const selectedCategoryId = useSelector((state: DmmRootState) => selectSharedCategoryId(state, idsInFront));

  const { moveSliderToTransaction, ...slider } = useNextCard({
    transactionsIds,
    activeCategoryIndex,
    setActiveCategoryIndex,
    selectedCategoryId,
  });
  const { preventAutomaticScrollRef, pressedCategoryId, setPressedCategoryId } = slider;

  const assign = useSetCategory();
  const setTransactionCategory = useHandler((toCategoryId: string, isForAllTransactions: boolean) => {
    if (idsInFront.length === 0) return;
    const events = isFromOneTransaction ? changeCategoryForFuture : assignCategoryForFuture;
    if (isForAllTransactions) events.always();
    else events.only();
    const close = () => {
      if (!isForHost) goBack();
    };
    void assign({
      transactionsIds: idsInFront,
      toCategoryId,
      isForAllTransactions,
      isForHost,
      onDone: () => setTimeout(isRun ? moveSliderToTransaction : close, GLANCE),
      onRefused: () => {
        if (isFromOneTransaction || isFromList) close();
      },
    });
    keepSelection();
    store.dispatch(clearAllSelectedTransactions());
    store.dispatch(updateSelectionMode(SelectionBarMode.INACTIVE));
    if (isRun) searchInputRef.current?.clear();
  });

  const value = {
    ...cards,
    activeCategoryIndex,
    setActiveCategoryIndex,
    selectedCategoryId,
    pressedCategoryId,
    setPressedCategoryId,
    setTransactionCategory,
    scrollY,
    titleInfoHeight,
    searchInputRef,
    preventAutomaticScrollRef,
  };
  // oxlint-disable-next-line react/jsx-no-constructed-context-values -- who reads it is drawn again only when their part is another
  return <AssignCategoryContext.Provider value={value}>{children}</AssignCategoryContext.Provider>;
};
