import { describeFailure } from '@vantor/core/effects';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getHasUsedTagsFlag } from '#state/tags/selectors.ts';

/** Records, once, that the customer knows tags. */
export const useSetHasUsedTags = () => {
  const store = useStore<DmmRootState>();
  return useCallback(async () => {
    if (getHasUsedTagsFlag(store.getState())) return;
    try {
      await DMMService.setHasUsedTagsFlag({});
      store.dispatch(DMMActions.tags.updateHasUsedTagsFlagLocal(true));
    } catch (error) {
      console.log('Error updating transaction with tags: ', describeFailure(error));
    }
  }, [store]);
};
