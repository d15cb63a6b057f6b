import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { MonthlyCycleSettingsPage } from './settings/MonthlyCycleSettingsPage.tsx';

export const cyclesPages = {
  [DMMPaths.DMM_SETTINGS_DATE]: () => MonthlyCycleSettingsPage,
} satisfies Pages<DmmParamList>;
