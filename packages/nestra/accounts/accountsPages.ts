import type { Pages } from '@vantor/core/navigation';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { ValidateAccountsPage } from './validate/ValidateAccountsPage.tsx';

export const accountsPages = { [NestraPaths.NESTRA_VALIDATE_ACCOUNTS]: () => ValidateAccountsPage } satisfies Pages<NestraParamList>;
