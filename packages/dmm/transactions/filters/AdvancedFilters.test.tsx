import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { DmmAccountType } from '#enums/DmmAccountType.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { aCycle, dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { AdvancedFilters } from './AdvancedFilters.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

const { Navigator, Screen } = createNativeStackNavigator<DmmParamList>();
const { DMM_ADVANCED_FILTERS, DMM_TRANSACTIONS_LIST } = DMMPaths;

const anAccount = (id: string, managementAccountId?: string) => ({
  id,
  name: id,
  managementAccountId,
  dmmAccountType: DmmAccountType.DDA,
  isVisibleAccount: true,
  isSelectedAccount: true,
});
const state = stateAfter([
  dashboardLoaded({
    accounts: {
      accounts: [anAccount('Salary'), anAccount('Home'), { ...anAccount('Card', 'Salary'), dmmAccountType: DmmAccountType.CreditCard }],
      openBankingAccounts: [{ ...anAccount('Elsewhere'), accountType: 'DDA', isActiveAccount: true }],
      openBankingAccountsStatus: OpenBankingAccountsStatus.Success,
    },
    contextCycles: { currentCycle: aCycle('now', ['Salary', 'Card']), previousCycles: [aCycle('before', ['Home', 'Elsewhere'])] },
  }),
  DMMActions.tags.getTagsSuccess({ hasUsedTags: true, tags: [{ id: 'a', name: 'Trip' }], contextId: '' }),
]);

const open = async (filters?: TransactionFilters) => {
  const replace = jest.fn();
  await render(
    <GestureHandlerRootView>
      <Navigator>
        <Screen name={DMM_ADVANCED_FILTERS} component={AdvancedFilters} initialParams={{ filters, cycleIds: ['now'] }} />
      </Navigator>
    </GestureHandlerRootView>,
    { wrapper: inFlow({ state, navigation: { replace } }) },
  );
  return replace;
};
const press = (name: string, role = 'button') => fireEvent.press(screen.getByRole(role, { name }));
const applyButton = () => screen.getByRole('button', { name: /DMM.filter.apply/ });
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

const UNSET = { amount: {}, dates: {}, categoryIds: [], tagIds: [], categoryGroup: undefined, accountIds: [] };

test('what is chosen narrows the search', async () => {
  const replace = await open();
  expect(applyButton()).toBeDisabled();
  await type('DMM.filter.amount.inputField1', '0,50');
  await press('Trip', 'checkbox');
  await fireEvent.press(applyButton());
  expect(replace).toHaveBeenCalledWith(DMM_TRANSACTIONS_LIST, { filters: { ...UNSET, amount: { min: 0.5 }, tagIds: ['a'] } });
});

test('a maximum that nothing could be below is refused', async () => {
  const replace = await open({ amount: { min: 100 } });
  await type('DMM.filter.amount.inputField2', '50');
  expect(screen.getByText('DMM.filter.amount.error.lowAmount')).toBeOnTheScreen();
  expect(applyButton()).toBeDisabled();
  await type('DMM.filter.amount.inputField1', '');
  await type('DMM.filter.amount.inputField2', '0');
  await fireEvent.press(applyButton());
  expect(replace).not.toHaveBeenCalled();
});

const UNSEEN = { accountIds: ['gone'], tagIds: ['gone'] };

test('filters that the page has no sign for stay in force', async () => {
  const replace = await open(UNSEEN);
  await press('Trip', 'checkbox');
  await fireEvent.press(applyButton());
  expect(replace).toHaveBeenCalledWith(DMM_TRANSACTIONS_LIST, { filters: { ...UNSET, accountIds: ['gone'], tagIds: ['gone', 'a'] } });
});

test('all filters can be cleared', async () => {
  const replace = await open({ ...UNSEEN, amount: { max: 5 }, dates: { startDate: '2024-03-05' }, categoryGroup: 'Income' });
  await press('DMM.filter.clearButton');
  await fireEvent.press(applyButton());
  expect(replace).toHaveBeenCalledWith(DMM_TRANSACTIONS_LIST, { filters: UNSET });
});

test('all accounts that are searched are offered, and those that stay ticked are searched', async () => {
  const replace = await open();
  await fireEvent.press(screen.getByText('DMM.filter.accounts.accounts'));
  await screen.findByRole('checkbox', { name: 'Home' });
  for (const name of ['Home', 'Salary', 'DMM.filter.card', 'Elsewhere']) await press(name, 'checkbox');
  expect(screen.getByRole('button', { name: 'DMM.filter.accounts.drawer.button' })).toBeDisabled();
  for (const name of ['Home', 'DMM.filter.card', 'Elsewhere']) await press(name, 'checkbox');
  await press('DMM.filter.accounts.drawer.button');
  await fireEvent.press(applyButton());
  expect(replace).toHaveBeenCalledWith(DMM_TRANSACTIONS_LIST, { filters: { ...UNSET, accountIds: ['Home', 'Card', 'Elsewhere'] } });
});
