import { render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DrawerCategoryInfo } from '#dashboard/categories/DrawerCategoryInfo.tsx';
import { CategoryRow } from '#details-view/categories/CategoryRow.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { Subscription } from '#widgets/subscriptions/Subscription.tsx';
import { CurrencyWithPrivacy } from './CurrencyWithPrivacy.tsx';
import { useDetailsData } from './useDetailsData.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => (key === 'DMM.suffixValue' ? '€' : key) }) }));

const loaded = stateAfter([
  dashboardLoaded({
    cyclesAggregates: {
      categoriesWithExpenses: [],
      cyclesAggregate: [
        { cycleId: 'now', cycleMonth: 3, incomeAmount: 900, spentAmount: 0 },
        { cycleId: 'before', cycleMonth: 2, incomeAmount: 900, spentAmount: 300 },
      ],
    },
  }),
]);
const withPrivacy = (privacyMode: boolean): DmmRootState => ({
  appState: { ...loaded.appState, user: { ...loaded.appState.user, privacyMode } },
});

test('an amount gives way to a picture that says so', async () => {
  const amount = <CurrencyWithPrivacy size="medium" floatValue={1234.5} />;
  const shown = await render(amount, { wrapper: inFlow({ state: withPrivacy(false) }) });
  expect(shown.root).toHaveTextContent('1.234,50 €');

  const hidden = await render(amount, { wrapper: inFlow({ state: withPrivacy(true) }) });
  expect(hidden.queryByText(/1/)).toBeNull();
  hidden.getByLabelText('Valor oculto');
});

test('subscriptions and categories can be read with privacy, too', async () => {
  const category = { id: '9', spentAmount: 1234, average: 1000 };
  const subscription = { clientSubscriptionId: 's', name: 'Gym', amount: 1234, transactionsIds: [] };
  await render(
    <>
      <Subscription subscription={subscription} isLastSubscription />
      <DrawerCategoryInfo categoryInfo={category} ovalIconColor="color_01.90" showDividerLine />
      <CategoryRow category={category} color="color_01.90" unit="month" amountsWidth={110} />
    </>,
    { wrapper: inFlow({ state: withPrivacy(true) }) },
  );
  expect(screen.queryByLabelText('Valor oculto')).toBeNull();
  expect(screen.getAllByLabelText(/^1.234/)).toHaveLength(3);
});

const figuresOf = async (cycleId: string | undefined, wrapper: (props: { children?: ReactNode }) => ReactNode) =>
  (await renderHook(() => useDetailsData(cycleId), { wrapper })).result.current;

test.each([
  ['the selected cycle, in which nothing was spent', undefined, 0, DMMPaths.DMM_SPENDING_TOP_EMPTY_STATE],
  ['another one', 'before', 300, DMMPaths.DMM_SPENDING_TOP_DETAIL],
])('the figures of %s lead to their pages', async (_, cycleId, value, page) => {
  const navigate = jest.fn();
  const { spent, loading } = await figuresOf(cycleId, inFlow({ state: loaded, navigation: { navigate } }));
  expect({ loading, value: spent.value }).toEqual({ loading: false, value });
  spent.onPress?.();
  expect(navigate).toHaveBeenCalledWith(page);
});

test('figures lead nowhere while they load, and where there is no page', async () => {
  const loading = await figuresOf('unknown', inFlow({ state: loaded }));
  expect(loading).toMatchObject({ loading: true, received: { value: 0, onPress: undefined } });
  const unbuilt = await figuresOf('now', inFlow({ state: loaded, navigation: { canOpen: () => false } }));
  expect(unbuilt).toMatchObject({ loading: false, received: { value: 900, onPress: undefined } });
});
