import { act, fireEvent, screen } from '@testing-library/react-native';
import { DmmAccountType } from '#enums/DmmAccountType.ts';
import { DmmOpenBankingAccountType } from '#enums/DmmOpenBankingAccountType.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { getSetup } from '#state/base/selectors.ts';
import { openPage } from '#testing/openPage.tsx';
import { AccountsPage } from './AccountsPage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
const readPayday = jest.spyOn(DMMService, 'getPaymentDay');

const shown = { isVisibleAccount: true, isSelectedAccount: false };
const payload = {
  accounts: [
    { ...shown, id: 'salary', name: 'Salary', dmmAccountType: DmmAccountType.DDA },
    { ...shown, id: 'card', name: 'Card', dmmAccountType: DmmAccountType.CreditCard, parent: 'salary' },
  ],
  openBankingAccounts: [{ ...shown, id: 'other', name: 'Other', accountType: DmmOpenBankingAccountType.DDA, isActiveAccount: true }],
  openBankingAccountsStatus: OpenBankingAccountsStatus.Success,
};

const open = async (ticked: string[] = []) => {
  const actions = [DMMActions.accounts.getAccountsSuccess({ payload }), DMMActions.base.setupUpdateAccount(ticked)];
  const { store, ...page } = await openPage({ route: DMMPaths.DMM_SETUP_ACCOUNTS, component: AccountsPage, actions });
  return { ...page, stored: () => getSetup(store.getState()).accountsSelected };
};
const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
const goOn = () => fireEvent.press(screen.getByRole('button', { name: 'DMM.setupAccounts.buttonText' }));

test('what is ticked is kept for the setup: a card comes with its account and goes with it', async () => {
  const { stored } = await open();
  await tick('Card');
  expect(stored()).toEqual(['card', 'salary']);
  await tick('Other');
  await tick('Salary');
  expect(stored()).toEqual(['other']);
});

test('what was ticked is ticked still after a look at the page before', async () => {
  const { stored } = await open(['salary']);
  expect(screen.getByRole('checkbox', { name: 'Salary' })).toBeChecked();
  expect(stored()).toEqual(['salary']);
});

test('it goes on with an account of this bank, also when no payday is found', async () => {
  readPayday.mockRejectedValue({ message: 'no network' });
  const { navigate } = await open();
  await tick('Other');
  await goOn();
  expect(readPayday).not.toHaveBeenCalled();

  await tick('Salary');
  await goOn();
  expect(readPayday).toHaveBeenCalledWith({ accountList: ['other', 'salary'] });
  expect(navigate).toHaveBeenCalledWith(DMMPaths.DMM_SETUP_DATE);
});

test('who leaves while the payday is read stays where they went', async () => {
  let fail = () => {};
  readPayday.mockReturnValue(new Promise((_, reject) => (fail = reject)));
  const { navigate, unmount } = await open();
  await tick('Salary');
  await goOn();
  await unmount();
  await act(async () => fail());
  expect(navigate).not.toHaveBeenCalled();
});
