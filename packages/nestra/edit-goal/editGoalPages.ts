import type { Pages } from '@vantor/core/navigation';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { EditGoalPage } from './EditGoalPage.tsx';

export const editGoalPages = { [NestraPaths.NESTRA_GOALS_EDIT_GOAL]: () => EditGoalPage } satisfies Pages<NestraParamList>;
