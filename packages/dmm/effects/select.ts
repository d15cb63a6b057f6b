import { createSelect } from '@vantor/core/effects';
import type { DmmRootState } from '#state/DmmRootState.ts';

export const select = createSelect<DmmRootState>();
