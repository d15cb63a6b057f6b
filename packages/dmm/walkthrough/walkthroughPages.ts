import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { WalkthroughPage } from './WalkthroughPage.tsx';

export const walkthroughPages = { [DMMPaths.DMM_DASHBOARD_WALKTHROUGH]: () => WalkthroughPage } satisfies Pages<DmmParamList>;
