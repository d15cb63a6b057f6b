import { NativeAppFlow } from '@vantor/core/config';
import { DmmFlow, DMMReducer, DMMSagas, DMMService } from '@vantor/dmm';

/** All that the start knows of the flows: a record each, under the name of its state. */
export const flows = {
  dmm: {
    Component: DmmFlow,
    /** The host's codes: the first opens the whole flow, each other one a part of it. */
    codes: [
      NativeAppFlow.DMM,
      NativeAppFlow.DMM_ACCOUNT_AGGREGATION,
      NativeAppFlow.DMM_DETAILS,
      NativeAppFlow.DMM_ASSIGN_CATEGORY,
      NativeAppFlow.DMM_ASSIGN_TAGS,
      NativeAppFlow.DMM_BUDGET_DETAIL,
    ],
    reducer: DMMReducer,
    effects: DMMSagas,
    service: DMMService,
  },
} as const;
