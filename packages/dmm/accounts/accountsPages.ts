import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { AccountsSettingsPage } from './settings/AccountsSettingsPage.tsx';
import { AccountsPage } from './setup/AccountsPage.tsx';

export const accountsPages = {
  [DMMPaths.DMM_SETUP_ACCOUNTS]: () => AccountsPage,
  [DMMPaths.DMM_SETTINGS_ACCOUNTS]: () => AccountsSettingsPage,
} satisfies Pages<DmmParamList>;
