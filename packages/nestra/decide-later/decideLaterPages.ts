import type { Pages } from '@vantor/core/navigation';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { DecideLaterConfirmationRecurringTransferPage } from './DecideLaterConfirmationRecurringTransferPage.tsx';
import { DecideLaterConfirmationTransferPage } from './DecideLaterConfirmationTransferPage.tsx';

export const decideLaterPages = {
  [NestraPaths.NESTRA_DECIDE_LATER_CONFIRMATION_TRANSFER]: () => DecideLaterConfirmationTransferPage,
  [NestraPaths.NESTRA_DECIDE_LATER_CONFIRMATION_RECURRING_TRANSFER]: () => DecideLaterConfirmationRecurringTransferPage,
} satisfies Pages<NestraParamList>;
