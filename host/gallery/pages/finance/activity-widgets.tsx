import { Box } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { UserActions, UserReducer } from '@vantor/core/state';
import { DMMActions, DMMReducer, type DmmRootState } from '@vantor/dmm';
import { StandInNavigation } from '@vantor/core/navigation';
import { WidgetsConfig } from '@vantor/dmm/widgets';
import { type ReactNode, useMemo, useState } from 'react';
import { Provider, useSelector } from 'react-redux';

const { base, budgets, global, payments, transactions, subscriptions } = DMMActions;

const NOTHING_TO_PAY = {
  upcomingAmount: 0,
  upcomingPayments: [],
  hasAtLeastOneUpcomingPaymentError: false,
  hasSeenForecastPaymentDetailDisclaimer: true,
};

const TODAY = new Date().toISOString();

/** What has to happen to the customer's data for each state. */
const STATES: Readonly<Record<string, (state: DmmRootState) => UnknownAction[]>> = {
  Data: () => [],
  Much: ({ appState: { dmm } }) => [
    payments.fetchUpcomingPaymentsSuccess({
      ...NOTHING_TO_PAY,
      upcomingPayments: [-1240.5, -890.25, -12_000].map((amount) => ({
        paymentId: `${amount}`,
        dueDate: TODAY,
        amount,
        isForecast: false,
        description: '',
      })),
      hasAtLeastOneUpcomingPaymentError: true,
    }),
    base.fetchPerformanceSuccess({ payload: { ...dmm.base.performance.performance, differenceAmount: -1_234_567.89 } }),
    global.getCyclesAggregateSuccess({
      categoriesWithExpenses: [],
      cyclesAggregate: dmm.cycles.cyclesAggregate.ids.map((cycleId, index) => ({
        cycleId,
        cycleMonth: 1,
        categories: [{ id: '23', spentAmount: index === 0 ? 1_234_567.89 : 90_000 }],
      })),
    }),
    transactions.getUncategorizedTransactionsByCycleSuccess(
      dmm.cycles.cyclesAggregate.ids.map((cycleId, index) => ({ cycleId, count: index === 0 ? 0 : 12 })),
    ),
  ],
  Private: () => [UserActions.updatePrivacyMode(true)],
  Loading: () => [global.getDmmRequest({ showLoading: true })],
  Empty: ({ appState: { dmm } }) => [
    global.getCyclesAggregateSuccess({
      categoriesWithExpenses: [],
      cyclesAggregate: dmm.cycles.cyclesAggregate.ids.map((cycleId) => ({ cycleId, cycleMonth: 1 })),
    }),
    global.fetchSubscriptionsSuccess({ payload: { subscriptions: [] } }),
    payments.fetchUpcomingPaymentsSuccess(NOTHING_TO_PAY),
    budgets.getBudgetSuccess({}),
  ],
  Failed: () => [
    subscriptions.fetchSubscriptionsFailure(),
    payments.fetchUpcomingPaymentsFailure(),
    base.fetchPerformanceFailure(),
    transactions.getUncategorizedTransactionsByCycleFailure(),
    budgets.getBudgetFailure(),
  ],
};

/** The customer's data as it would be after these actions. */
const After = ({ name, children }: { name: string; children: ReactNode }) => {
  const current = useSelector((state: DmmRootState) => state);
  const store = useMemo(() => {
    const reduce = ({ appState }: DmmRootState, action: UnknownAction): DmmRootState => ({
      appState: { ...appState, user: UserReducer(appState.user, action), dmm: DMMReducer(appState.dmm, action) },
    });
    const changed = STATES[name]?.(current).reduce(reduce, current) ?? current;
    return configureStore({ reducer: (state: DmmRootState = changed, action) => reduce(state, action) });
  }, [name, current]);
  return <Provider store={store}>{children}</Provider>;
};

const Widgets = () => {
  const widgets = Object.values(WidgetsConfig());
  return (
    <Box styles={{ justifyContent: 'center', gap: 16 }}>
      {[0, 1].map((column) => (
        <Box key={column} styles={{ flexDirection: 'column' }}>
          {widgets.map(({ id, component: Widget }, index) => index % 2 === column && <Widget key={id} />)}
        </Box>
      ))}
    </Box>
  );
};

/** The dashboard's widgets in each state of their data. Only with the customer's own data does trying again ask the service. */
export const Page = () => {
  const [name, choose] = useState('Data');
  const widgets = <Widgets />;
  return (
    <StandInNavigation>
      <Box styles={{ flexDirection: 'column', gap: 16 }}>
        <Box styles={{ flexWrap: 'wrap', gap: 4, justifyContent: 'center' }}>
          {Object.keys(STATES).map((state) => (
            <Button key={state} size="small" appearance={state === name ? 'primary' : 'outline'} onPress={() => choose(state)}>
              {state}
            </Button>
          ))}
        </Box>
        {name === 'Data' ? widgets : <After name={name}>{widgets}</After>}
      </Box>
    </StandInNavigation>
  );
};
