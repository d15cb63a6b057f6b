import { act, fireEvent, screen } from '@testing-library/react-native';
import { sleep } from '@vantor/core/utilities';
import { Svg, type SvgProps } from 'react-native-svg';
import { DmmAccountType } from '#enums/DmmAccountType.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { openPage } from '#testing/openPage.tsx';
import { aCycle, dashboardLoaded } from '#testing/stateAfter.ts';
import { AccountsSelector } from './AccountsSelector.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key.split('.').at(-1) }) }));

const anAccount = (name: string) => ({
  id: name,
  name,
  isVisibleAccount: true,
  isSelectedAccount: true,
  dmmAccountType: DmmAccountType.DDA,
});

afterEach(() => jest.restoreAllMocks());

test('all accounts of an earlier cycle are no limit to the current one, which has more', async () => {
  const names = ['Salary', 'Home'];
  const { asked, dmm } = await openPage({
    route: DMMPaths.DMM_DASHBOARD,
    component: AccountsSelector,
    actions: [
      dashboardLoaded({
        accounts: { accounts: [...names, 'New'].map(anAccount), openBankingAccountsStatus: OpenBankingAccountsStatus.Success },
        contextCycles: { currentCycle: aCycle('now', [...names, 'New']), previousCycles: [aCycle('before', names)] },
      }),
      DMMActions.accounts.changeAccountsFilteredSelected(['Salary']),
      DMMActions.base.updateSelectedCycleId({ cycleId: 'before' }),
    ],
    answers: {},
  });
  await fireEvent.press(screen.getByText('1 account'));
  await fireEvent.press(screen.getByRole('checkbox', { name: 'Home' }));
  await fireEvent.press(screen.getByText('applyFilters'));
  await act(() => sleep(350));
  expect(asked('GetDmm').map(({ data }) => data.filterAccountIds)).toEqual([[]]);
  expect(dmm().accounts.accountsFilteredSelected).toEqual([]);
});

test('a card that the host has no picture of leaves its name as much room as others', async () => {
  const image = (props: SvgProps) => <Svg width={96} height={60} testID="picture" {...props} />;
  const card = { ...anAccount('Card'), fiid: 'card', image };
  await openPage({
    route: DMMPaths.DMM_DASHBOARD,
    component: AccountsSelector,
    actions: [
      dashboardLoaded({
        accounts: { accounts: [anAccount('Home'), card], openBankingAccountsStatus: OpenBankingAccountsStatus.Success },
        contextCycles: { currentCycle: aCycle('now', ['Home', 'Card']), previousCycles: [] },
      }),
    ],
    answers: {},
  });
  await fireEvent.press(screen.getByText('2 accounts'));
  expect(screen.getByTestId('picture').props).toMatchObject({ bbWidth: 48, bbHeight: 48 });
});
