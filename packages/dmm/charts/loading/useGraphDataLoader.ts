import { isEqual } from 'es-toolkit';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectGraphError, selectGraphLoading } from '#state/graphs/seriesSelectors.ts';
import { findMissingRequest } from './graphRequests.ts';
import { selectHasBars } from './periodState.ts';

/** Loads what the chart lacks. Both answers are about a chart with nothing to draw: bars that are there stay. */
export const useGraphDataLoader = (categoryId?: string): { isLoading: boolean; hasError: boolean } => {
  const dispatch = useDispatch();
  const request = useSelector((state: DmmRootState) => findMissingRequest(state, categoryId), isEqual);
  useEffect(() => {
    if (request) dispatch(request);
  }, [dispatch, request]);

  const hasBars = useSelector((state: DmmRootState) => selectHasBars(state, categoryId));
  const isAsked = useSelector((state: DmmRootState) => selectGraphLoading(state, { categoryId })) || request !== undefined;
  const hasFailed = useSelector((state: DmmRootState) => selectGraphError(state, { categoryId }));
  return { isLoading: !hasBars && isAsked, hasError: !hasBars && hasFailed };
};
