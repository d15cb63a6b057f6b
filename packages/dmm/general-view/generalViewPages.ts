import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { GeneralViewDetailReceivedPage } from './received/GeneralViewDetailReceivedPage.tsx';

export const generalViewPages = {
  [DMMPaths.DMM_GENERAL_VIEW_DETAIL_RECEIVED]: () => GeneralViewDetailReceivedPage,
} satisfies Pages<DmmParamList>;
