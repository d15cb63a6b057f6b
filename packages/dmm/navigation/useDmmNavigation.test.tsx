import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useId } from 'react';
import { Text } from 'react-native';
import type { DmmNavigation } from './DmmNavigationContext.ts';
import type { DmmParamList, SetupParamList } from './DmmParamList.ts';
import { DMMPaths } from './DMMPaths.ts';
import { useDmmNavigation } from './useDmmNavigation.ts';

const { DMM_DASHBOARD, DMM_TRANSACTIONS_LIST, DMM_BUDGET_DETAIL, DMM_EDIT_TAGS, DMM_SETUP_DATE, DMM_SETUP_ON_BOARDING_NAVIGATION } =
  DMMPaths;
const Main = createNativeStackNavigator<DmmParamList>();
const Setup = createNativeStackNavigator<SetupParamList>();

const open = async () => {
  let container: ReturnType<typeof useNavigationContainerRef> | undefined;
  let latest: DmmNavigation | undefined;
  const dashboards = new Set<string>();
  const Page = () => {
    latest = useDmmNavigation();
    return null;
  };
  const Dashboard = () => (
    <>
      <Text>{dashboards.add(useId()).size}</Text>
      <Page />
    </>
  );
  const FirstUse = () => (
    <Setup.Navigator>
      <Setup.Screen name={DMM_SETUP_DATE} component={Page} />
    </Setup.Navigator>
  );
  const Flow = () => {
    container = useNavigationContainerRef();
    return (
      <NavigationContainer ref={container}>
        <Main.Navigator>
          <Main.Screen name={DMM_DASHBOARD} component={Dashboard} initialParams={{ subFlow: 'R285' }} />
          <Main.Screen name={DMM_TRANSACTIONS_LIST} component={Page} />
          <Main.Screen name={DMM_BUDGET_DETAIL} component={Page} />
          <Main.Screen name={DMM_SETUP_ON_BOARDING_NAVIGATION} component={FirstUse} />
        </Main.Navigator>
      </NavigationContainer>
    );
  };
  await render(<Flow />);
  return {
    dashboards,
    /** From the page in front. */
    go: (use: (navigation: DmmNavigation) => void) => act(async () => latest && use(latest)),
    canOpen: (route: keyof DmmParamList) => latest?.canOpen(route),
    routes: () => container?.getRootState()?.routes.map(({ name, params }) => [name, params]),
  };
};

test('pages open above each other, and an open one is gone back to', async () => {
  const { go, routes, dashboards } = await open();
  await go(({ navigate }) => navigate(DMM_TRANSACTIONS_LIST));
  await go(({ navigate }) => navigate(DMM_BUDGET_DETAIL, { cycleId: '1' }));
  await go(({ navigate }) => navigate(DMM_BUDGET_DETAIL, { cycleId: '2' }));
  await go(({ push }) => push(DMM_BUDGET_DETAIL, { cycleId: '3' }));
  expect(routes()?.slice(1)).toEqual([
    [DMM_TRANSACTIONS_LIST, undefined],
    [DMM_BUDGET_DETAIL, { cycleId: '2' }],
    [DMM_BUDGET_DETAIL, { cycleId: '3' }],
  ]);
  await go(({ openAboveDashboard }) => openAboveDashboard(DMM_TRANSACTIONS_LIST, { autoFocusOnSearch: true }));
  expect(routes()).toEqual([
    [DMM_DASHBOARD, { subFlow: 'R285' }],
    [DMM_TRANSACTIONS_LIST, { autoFocusOnSearch: true }],
  ]);
  await go(({ navigate }) => navigate(DMM_DASHBOARD));
  expect(routes()).toEqual([[DMM_DASHBOARD, { subFlow: 'R285' }]]);
  expect(dashboards.size).toBe(1);
});

test('a page gives way to another, or to that of its kind below', async () => {
  const { go, routes, dashboards } = await open();
  await go(({ navigate }) => navigate(DMM_BUDGET_DETAIL, { cycleId: '1' }));
  await go(({ replace }) => replace(DMM_TRANSACTIONS_LIST, { autoFocusOnSearch: true }));
  expect(routes()?.slice(1)).toEqual([[DMM_TRANSACTIONS_LIST, { autoFocusOnSearch: true }]]);
  await go(({ replace }) => replace(DMM_DASHBOARD, { subFlow: 'R165' }));
  expect(routes()).toEqual([[DMM_DASHBOARD, { subFlow: 'R165' }]]);
  expect(dashboards.size).toBe(1);
});

test('what can be opened is known, from pages within pages too', async () => {
  const { go, canOpen } = await open();
  expect([DMM_BUDGET_DETAIL, DMM_EDIT_TAGS, DMM_SETUP_DATE].map(canOpen)).toEqual([true, false, false]);
  await go(({ navigate }) => navigate(DMM_SETUP_ON_BOARDING_NAVIGATION));
  expect([DMM_BUDGET_DETAIL, DMM_EDIT_TAGS, DMM_SETUP_DATE].map(canOpen)).toEqual([true, false, true]);
});
