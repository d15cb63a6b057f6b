import type { Pages } from '@vantor/core/navigation';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { TransferDetailsPage } from './TransferDetailsPage.tsx';

export const transferDetailsPages = {
  [NestraPaths.NESTRA_TRANSFER_DETAILS]: () => TransferDetailsPage,
} satisfies Pages<NestraParamList>;
