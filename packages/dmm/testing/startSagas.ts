import type { UnknownAction } from '@reduxjs/toolkit';
import { runFlow } from '@vantor/core/testing/runFlow.ts';
import { flow } from './startFlow.ts';

/** The workers, with all that is dispatched. The test plays the service. */
export const startSagas = () => {
  const actions: UnknownAction[] = [];
  const reducer: typeof flow.reducer = (state, action) => {
    actions.push(action);
    return flow.reducer(state, action);
  };
  const started = runFlow({ ...flow, reducer }, {});
  actions.length = 0;
  return { ...started, actions, count: (type: string) => actions.filter((action) => action.type === type).length };
};
