import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { TagsAddPage } from './add/TagsAddPage.tsx';
import { TagsEditPage } from './edit/TagsEditPage.tsx';

export const tagsPages = {
  [DMMPaths.DMM_ADD_TAGS]: () => TagsAddPage,
  [DMMPaths.DMM_EDIT_TAGS]: () => TagsEditPage,
} satisfies Pages<DmmParamList>;
