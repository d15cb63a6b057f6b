import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { CategoryButton } from './CategoryButton.tsx';

/** Leads to the page that gives the transaction another category, once a visit. */
export const CategoryEntry = ({ transaction }: { transaction?: DmmTransaction }) => {
  const { push } = useDmmNavigation();
  const isLeaving = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isLeaving.current = false;
      DmmFirebaseScreenEventsCreators.movementDetail();
    }, []),
  );

  const open = () => {
    if (isLeaving.current || !transaction || transaction.isPendingCategorizationRequest) return;
    isLeaving.current = true;
    DmmFirebaseActionEventsCreators.movementDetail.changeCategory();
    const { id: transactionId, cycleId } = transaction;
    push(DMMPaths.DMM_ASSIGN_CATEGORY, { cycleIds: cycleId ? [cycleId] : undefined, transactionId });
  };
  return <CategoryButton transaction={transaction} onPress={open} />;
};
