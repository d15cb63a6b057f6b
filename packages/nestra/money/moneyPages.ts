import type { Pages } from '@vantor/core/navigation';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { AddMoneyAmountPage } from './add/AddMoneyAmountPage.tsx';
import { AddMoneyConfirmationPage } from './add/AddMoneyConfirmationPage.tsx';
import { WithdrawMoneyConclusionPage } from './conclusion/WithdrawMoneyConclusionPage.tsx';
import { WithdrawMoneyAccountPage } from './withdraw/WithdrawMoneyAccountPage.tsx';
import { WithdrawMoneyAmountPage } from './withdraw/WithdrawMoneyAmountPage.tsx';
import { WithdrawMoneyConfirmationPage } from './withdraw/WithdrawMoneyConfirmationPage.tsx';

export const moneyPages = {
  [NestraPaths.NESTRA_OPERATIONS_ADD_MONEY_AMOUNT]: () => AddMoneyAmountPage,
  [NestraPaths.NESTRA_OPERATIONS_ADD_MONEY_CONFIRMATION]: () => AddMoneyConfirmationPage,
  [NestraPaths.NESTRA_OPERATIONS_WITHDRAW_MONEY_AMOUNT]: () => WithdrawMoneyAmountPage,
  [NestraPaths.NESTRA_OPERATIONS_WITHDRAW_MONEY_ACCOUNT]: () => WithdrawMoneyAccountPage,
  [NestraPaths.NESTRA_OPERATIONS_WITHDRAW_MONEY_CONFIRMATION]: () => WithdrawMoneyConfirmationPage,
  [NestraPaths.NESTRA_OPERATIONS_WITHDRAW_MONEY_CONCLUSION]: () => WithdrawMoneyConclusionPage,
} satisfies Pages<NestraParamList>;
