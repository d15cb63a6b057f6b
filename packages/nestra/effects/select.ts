import { createSelect } from '@vantor/core/effects';
import type { NestraRootState } from '#state/NestraRootState.ts';

export const select = createSelect<NestraRootState>();
