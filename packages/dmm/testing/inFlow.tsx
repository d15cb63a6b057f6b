import * as testing from '@vantor/core/testing';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

/** The `wrapper` of a test that draws a part of a page; `stateAfter` makes its state. */
export const inFlow = testing.inFlow<DmmRootState, DmmParamList>;
