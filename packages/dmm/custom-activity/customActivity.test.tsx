import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { settle } from '@vantor/core/testing';
import { AccessibilityInfo, DeviceEventEmitter } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';
import { toOrderEntry } from '#budgets/widget/budgetOrder.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { WidgetType } from '#enums/WidgetType.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { CustomActivityPage } from './CustomActivityPage.tsx';
import { CustomBudgetWidgetOrderPage } from './CustomBudgetWidgetOrderPage.tsx';

jest.mock('react-i18next', () => {
  const t = (key: string) => key.split('.').at(-1);
  return { useTranslation: () => ({ t }) };
});
jest.mock('../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../core/bridges/hostModules.ts'),
  NativeModuleLifecycleEvents: { addListener: () => undefined, removeListeners: () => undefined },
}));
configureReanimatedLogger({ level: ReanimatedLogLevel.error }); // it can't measure or scroll here

const { BanWidget, SpendingTop, Performance, Subscriptions, Budgets } = WidgetType;

const hidden = { includeHiddenElements: true };

/** Rows can be pressed once their heights are known. */
const measure = async () => {
  for (const button of screen.getAllByLabelText(/^(up|remove): /, hidden)) {
    let row = button.parent!;
    while (!row.props['onLayout']) row = row.parent!;
    await fireEvent(row, 'layout', { nativeEvent: { layout: { width: 374, height: 76 } } });
  }
  await act(async () => settle(100));
};
const press = (...names: string[]) =>
  names.reduce(async (before, name) => {
    await before;
    await fireEvent.press(screen.getByRole('button', { name }), { currentTarget: { isConnected: false } });
  }, Promise.resolve());
/** The rows of all lists, by what their first buttons do. */
const rows = (button: 'remove' | 'up' | 'add') =>
  screen
    .queryAllByRole('button', { name: new RegExp(`^${button}: `) })
    .map(({ props }) => String(props['accessibilityLabel']).split(': ')[1]);

describe('the activity', () => {
  const open = async (userWidgets: WidgetType[], availableWidgets: WidgetType[] = []) => {
    const page = await openPage({
      route: DMMPaths.DMM_CUSTOM_ACTIVITY,
      component: CustomActivityPage,
      actions: [dashboardLoaded({ widgets: { userWidgets, availableWidgets } })],
      answers: { UpdateUserWidgets: () => ({ data: {} }) },
    });
    await measure();
    return page;
  };

  test('what was chosen is sent on leaving, and the bank’s message stays', async () => {
    const { asked, goBack } = await open([BanWidget, SpendingTop, Performance], [Subscriptions, Budgets]);
    await press('Voltar');
    expect(asked('UpdateUserWidgets')).toEqual([]);

    await press('add: subscriptions', 'remove: spendingTop');
    expect([rows('remove'), rows('add')]).toEqual([
      ['performance', 'subscriptions'],
      ['budgets', 'spendingTop'],
    ]);
    await press('Voltar');
    const selectedWidgetIds = [BanWidget, Performance, Subscriptions];
    expect(asked('UpdateUserWidgets').map(({ data }) => data)).toEqual([
      expect.objectContaining({ selectedWidgetIds, availableWidgetIds: [Budgets, SpendingTop] }),
    ]);
    expect(goBack).toHaveBeenCalledTimes(2);
  });

  test('what was chosen is sent, too, when the host takes the module away', async () => {
    const { asked } = await open([SpendingTop], [Budgets]);
    await press('add: budgets');
    await act(async () => DeviceEventEmitter.emit('RNLifecycleWillDisappear', {}));
    expect(asked('UpdateUserWidgets').map(({ data }) => data['selectedWidgetIds'])).toEqual([[SpendingTop, Budgets]]);
  });

  test('a double tap removes one row, and adds one', async () => {
    await open([SpendingTop, Performance], [Subscriptions, Budgets]);
    jest.useFakeTimers({ now: Date.now() }); // no time passes between the taps
    await press('remove: spendingTop', 'remove: performance', 'add: subscriptions', 'add: budgets');
    jest.useRealTimers();
    expect(rows('remove')).toEqual(['performance', 'subscriptions']);
  });

  test('what changes is told, and the next row takes the focus', async () => {
    const told = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation();
    const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
    await open([SpendingTop, Performance, Subscriptions], [Budgets]);
    const focused = () => focus.mock.lastCall?.[0] as unknown as { props: { accessibilityLabel: string } };
    told.mockClear();
    await press('remove: performance');
    expect(focused().props.accessibilityLabel).toBe('remove: subscriptions');
    await press('add: budgets');
    expect(focused().props.accessibilityLabel).toBe('add: performance');
    await press('sort', 'down: spendingTop');
    expect(told.mock.calls.map(([text]) => text)).toEqual(['removed', 'added', 'spendingTop: 2 / 3']);
  });

  test('an order counts once it is confirmed', async () => {
    const { dmm } = await open([BanWidget, SpendingTop, Performance, Subscriptions]);
    await press('sort');
    expect(screen.getByRole('button', { name: 'confirm' })).toBeDisabled();
    expect(rows('remove')).toEqual([]);
    await press('down: spendingTop', 'down: spendingTop', 'cancel');
    expect(rows('remove')).toEqual(['spendingTop', 'performance', 'subscriptions']);

    await press('sort', 'up: subscriptions', 'confirm');
    expect(rows('remove')).toEqual(['spendingTop', 'subscriptions', 'performance']);
    expect(dmm().widgets.userWidgets).toEqual([BanWidget, SpendingTop, Subscriptions, Performance]);
  });

  test('a row that is dragged to the end leaves the others as they were', async () => {
    await open([SpendingTop, Performance, Subscriptions, Budgets]);
    const at = (translationY: number) => ({ translationX: 0, translationY });
    await act(async () =>
      fireGestureHandler(getByGestureTestId(`draggable-row ${SpendingTop}`), [
        { state: State.BEGAN, ...at(0) },
        { state: State.ACTIVE, ...at(0) },
        { state: State.ACTIVE, ...at(400) },
        { state: State.END, ...at(400) },
      ]),
    );
    await waitFor(() => expect(rows('up')).toEqual(['performance', 'subscriptions', 'budgets', 'spendingTop']));
    expect(screen.getByRole('button', { name: 'confirm' })).toBeEnabled();
  });
});

describe('the budgets of the card', () => {
  const own = (id: string) => ({ id, name: id, iconId: id, iconBase64: id, categoryGroup: CategoryGroup.Expenses });
  const open = async (categoryIds: string[], order: string[] = []) => {
    const categoryBudgets = categoryIds.map((categoryId) => ({ categoryId, amount: 5 }));
    const page = await openPage({
      route: DMMPaths.DMM_CUSTOM_BUDGET_WIDGET_ORDER,
      component: CustomBudgetWidgetOrderPage,
      actions: [
        dashboardLoaded(),
        DMMActions.categories.fetchPersonalizedCategoriesSuccess({ personalizedCategory: categoryIds.map(own) }),
        DMMActions.budgets.getBudgetSuccess({
          budgets: [{ cycleId: 'now', categoryBudgets, budgetWidgetOrder: order.map(toOrderEntry) }],
        }),
      ],
      answers: {},
    });
    await measure();
    return page;
  };

  test.each<[string, string[], string[] | undefined, string[], string[]]>([
    ['one more joins the others', ['a', 'b'], ['a'], ['up: b'], ['a', 'b']],
    ['in a full card it takes the last place', ['e', 'd', 'c', 'b', 'á'], undefined, ['up: á'], ['', 'e', 'd', 'c', 'á']],
    [
      'the whole budget comes back',
      ['e', 'd', 'c', 'b', 'a'],
      ['b', 'c', 'd', 'e', ''],
      ['up: a', 'up: a', 'up: all'],
      ['b', 'c', 'd', 'a', ''],
    ],
    ['they change places', ['a', 'b'], undefined, ['down: all', 'up: b'], ['a', 'b', '']],
  ])('%s', async (_, categoryIds, order, presses, sent) => {
    const { asked, goBack } = await open(categoryIds, order);
    await press(...presses, 'confirm');
    expect(asked('SetBudgetsWidgetOrder').map(({ data }) => data['budgetsOrder'])).toEqual([sent.map(toOrderEntry)]);
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  test('nothing is to confirm once all are back in their places', async () => {
    await open(['a', 'b']);
    await press('down: all');
    expect(screen.getByRole('button', { name: 'confirm' })).toBeEnabled();
    await press('up: all');
    expect(screen.getByRole('button', { name: 'confirm' })).toBeDisabled();
  });

  test('those left stand by name, whatever their letters', async () => {
    await open(['b', 'Z', 'á', 'C', 'd'], ['d']);
    expect(rows('up')).toEqual(['d', 'á', 'all', 'b', 'C', 'Z']);
  });
});
