import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { AccountsSettingsPage } from './settings/AccountsSettingsPage.tsx';

export const accountsPages = {
  [DMMPaths.DMM_SETTINGS_ACCOUNTS]: () => AccountsSettingsPage,
} satisfies Pages<DmmParamList>;
