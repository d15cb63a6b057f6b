import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import { getRefreshingDMM } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getMultipleCycleAggregateByCategory } from '#state/graphs/selectors.ts';

/** Reads a category's months once; its chart reads the days by itself. */
export const useCategoryMonths = (categoryId: string) => {
  const dispatch = useDispatch();
  const filterAccountIds = useSelector(getAccountsFilteredSelected);
  const isMissing = useSelector(
    (state: DmmRootState) => !getRefreshingDMM(state) && !getMultipleCycleAggregateByCategory(state).ids.includes(categoryId),
  );
  useEffect(() => {
    if (isMissing) dispatch(DMMActions.graphs.getMultipleCyclesAggregateByCategoryRequest({ categoryId, filterAccountIds }));
  }, [dispatch, isMissing, categoryId, filterAccountIds]);
};
