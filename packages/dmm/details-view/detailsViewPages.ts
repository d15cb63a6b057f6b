import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DetailsViewPage } from './DetailsViewPage.tsx';

export const detailsViewPages = { [DMMPaths.DMM_DETAILS_VIEW]: () => DetailsViewPage } satisfies Pages<DmmParamList>;
