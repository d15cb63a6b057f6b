import type { UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Answers } from '@vantor/core/testing';
import { sleep } from '@vantor/core/utilities';
import { DmmOpenBankingAccountStatus } from '#enums/DmmOpenBankingAccountStatus.ts';
import { DmmOpenBankingAccountType } from '#enums/DmmOpenBankingAccountType.ts';
import { DmmAccountType } from '#enums/DmmAccountType.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { openPage } from '#testing/openPage.tsx';
import { AccountsSettingsPage } from './AccountsSettingsPage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
const { changeAccountsFilteredSelected, getAccountsFailure, getAccountsSuccess } = DMMActions.accounts;
const { Active, Inactive } = DmmOpenBankingAccountStatus;

const shown = { isVisibleAccount: true, isSelectedAccount: true };
const anAccount = (name: string) => ({ ...shown, id: name, name, dmmAccountType: DmmAccountType.DDA });
const accountsWith = (status: DmmOpenBankingAccountStatus) => ({
  payload: {
    accounts: [anAccount('Salary'), anAccount('Home')],
    openBankingAccounts: [
      { ...shown, id: 'Other', name: 'Other', accountType: DmmOpenBankingAccountType.DDA, status, isActiveAccount: status === Active },
    ],
    openBankingAccountsStatus: OpenBankingAccountsStatus.Success,
  },
});
const open = (action: UnknownAction, answers?: Answers) =>
  openPage({ route: DMMPaths.DMM_SETTINGS_ACCOUNTS, component: AccountsSettingsPage, actions: [action], answers });
const box = (name: string) => screen.getByRole('checkbox', { name });

test('an account whose consent is renewed after the first change stays chosen', async () => {
  jest.spyOn(DMMService, 'getAccounts').mockResolvedValue(accountsWith(Inactive));
  const { store } = await open(getAccountsSuccess(accountsWith(Inactive)));
  await fireEvent.press(box('Home'));
  await act(async () => void store.dispatch(getAccountsSuccess(accountsWith(Active))));
  expect(box('Other')).toBeChecked();
  expect(box('Home')).not.toBeChecked();
});

test('a number of two lines shows to its end, where accounts differ', async () => {
  const { payload } = accountsWith(Active);
  const detailNumber = ['PT50 0451 0001', '2087 3310 0141 4'];
  const numbered = <Account extends object>(account: Account) => ({ ...account, detailNumber });
  const accounts = payload.accounts.map(numbered);
  const reply = { payload: { ...payload, accounts, openBankingAccounts: payload.openBankingAccounts.map(numbered) } };
  jest.spyOn(DMMService, 'getAccounts').mockResolvedValue(reply);
  await open(getAccountsSuccess(reply));
  const numbers = screen.getAllByText(detailNumber.join(' '));
  expect(numbers.map((number): unknown => number.props.numberOfLines)).toEqual([0, 0, 0]);
});

test('accounts that can’t be read are read once more, and then the page closes', async () => {
  const { goBack, store } = await open(getAccountsFailure());
  const close = () => fireEvent.press(screen.getByText('DMM.errorModal.gettingAccounts.button'));
  await close();
  expect(goBack).not.toHaveBeenCalled();
  await act(async () => void store.dispatch(getAccountsFailure()));
  await close();
  expect(goBack).toHaveBeenCalledTimes(1);
});

test.each([
  ['goes with its figures once they are taken', 'Done', undefined, []],
  ['stays if they aren’t taken', 'Error', undefined, ['Salary']],
  ['stays if it was chosen meanwhile', 'Done', ['Home'], ['Home']],
] as const)('while other accounts are being saved, the dashboard keeps its filter, which %s', async (_, status, chosenMeanwhile, left) => {
  jest.spyOn(DMMService, 'getAccounts').mockResolvedValue(accountsWith(Active));
  const { dispatch, dmm, asked } = await open(getAccountsSuccess(accountsWith(Active)), {
    SetAccounts: () => ({ data: {}, metadata: { success: true, correlationId: 'command' } }),
  });
  const getFilter = () => dmm().accounts.accountsFilteredSelected;
  await dispatch(changeAccountsFilteredSelected(['Salary']));
  await fireEvent.press(box('Other'));
  await fireEvent.press(screen.getByText('DMM.settingsAccounts.button.title1'));
  await fireEvent.press(screen.getByText('DMM.setupAccountsCycleModal.buttonCurrentCycle'));
  await act(() => sleep(50));
  expect(getFilter()).toEqual(['Salary']);
  if (chosenMeanwhile) await dispatch(changeAccountsFilteredSelected([...chosenMeanwhile]));
  await dispatch(DMMActions.global.commandEnded({ correlationId: 'command', status }));
  expect(getFilter()).toEqual(left);
  expect(asked('GetDmm').at(-1)?.data).toMatchObject({ filterAccountIds: left });
});
