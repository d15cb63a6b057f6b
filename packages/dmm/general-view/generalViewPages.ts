import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { GeneralViewDetailReceivedPage } from './received/GeneralViewDetailReceivedPage.tsx';

export const generalViewPages: Pages<DmmParamList> = {
  [DMMPaths.DMM_GENERAL_VIEW_DETAIL_RECEIVED]: () => GeneralViewDetailReceivedPage,
};
