import type { UnknownAction } from '@reduxjs/toolkit';
import { fireEvent, screen } from '@testing-library/react-native';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { openPage } from '#testing/openPage.tsx';
import { ButtonInterstitial } from './ButtonInterstitial.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

const { accounts, global } = DMMActions;
const answer = (action: Exclude<GetDmmAction, 'DASHBOARD'>) =>
  global.getDmmSuccess({ payload: { action, accounts: { openBankingAccountsStatus: OpenBankingAccountsStatus.NoStatus } } });
const start = async (...actions: UnknownAction[]) => {
  const page = await openPage({ route: DMMPaths.DMM_SETUP_INTERSTITIAL, component: ButtonInterstitial, actions });
  await fireEvent.press(screen.getByRole('button'));
  return page;
};

test.each([
  [GetDmmAction.SETUP_ACCOUNT, DMMPaths.DMM_SETUP_ACCOUNTS],
  [GetDmmAction.SETUP_PAYMENT_DAY, DMMPaths.DMM_SETUP_DATE],
  [GetDmmAction.SETUP_ONGOING, DMMPaths.DMM_SETUP_TRANSITION_DELAY],
  [GetDmmAction.ADJUSTMENTS_ONGOING, DMMPaths.DMM_DASHBOARD],
] as const)('after %s it leads to %s', async (action, route) => {
  const { navigate } = await start(answer(action));
  expect(navigate).toHaveBeenCalledWith(route);
});

test('accounts that couldn’t be read are told of', async () => {
  await start(answer(GetDmmAction.SETUP_ACCOUNT), accounts.getAccountsFailure());
  expect(screen.getByText('DMM.errorModal.gettingAccounts.title')).toBeOnTheScreen();
});
