import type { Pages } from '@vantor/core/navigation';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { ManageGoalPage } from './ManageGoalPage.tsx';

export const vaultPages = {
  [NestraPaths.NESTRA_MANAGE_GOAL]: () => ManageGoalPage,
} satisfies Pages<NestraParamList>;
