import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useId } from 'react';
import { Text } from 'react-native';
import type { NestraParamList } from './NestraParamList.ts';
import { NestraPaths } from './NestraPaths.ts';
import { useNestraNavigation } from './useNestraNavigation.ts';

const { Navigator, Screen } = createNativeStackNavigator<NestraParamList>();
type Navigation = ReturnType<typeof useNestraNavigation>;

const draw = async (initialRouteName: keyof NestraParamList) => {
  const dashboards = new Set<string>();
  let container: ReturnType<typeof useNavigationContainerRef> | undefined;
  let ofPage: Navigation | undefined;
  let ofModal: Navigation | undefined;
  const Dashboard = () => <Text>{String(dashboards.add(useId()).size)}</Text>;
  const Page = () => {
    ofPage = useNestraNavigation();
    return null;
  };
  const Modal = () => {
    ofModal = useNestraNavigation();
    return null;
  };
  const Flow = () => {
    container = useNavigationContainerRef();
    return (
      <NavigationContainer ref={container}>
        <Navigator initialRouteName={initialRouteName}>
          <Screen name={NestraPaths.NESTRA_DASHBOARD} component={Dashboard} />
          <Screen name={NestraPaths.NESTRA_MANAGE_GOAL} component={Page} />
          <Screen name={NestraPaths.NESTRA_TERMS_AND_CONDITIONS} component={Page} />
        </Navigator>
        <Modal />
      </NavigationContainer>
    );
  };
  await render(<Flow />);
  const open = (name: typeof NestraPaths.NESTRA_TERMS_AND_CONDITIONS) => act(async () => ofModal?.navigation.navigate(name));
  return {
    dashboards,
    open,
    routes: () => container?.getRootState()?.routes.map(({ name, params }) => [name, params]),
    page: (use: (navigation: Navigation) => void) => act(async () => ofPage && use(ofPage)),
    modal: (use: (navigation: Navigation) => void) => act(async () => ofModal && use(ofModal)),
  };
};

const { NESTRA_DASHBOARD, NESTRA_MANAGE_GOAL, NESTRA_TERMS_AND_CONDITIONS } = NestraPaths;

test('the dashboard stays as it is below the vault, and on the way back to it', async () => {
  const { open, page, modal, routes, dashboards } = await draw(NESTRA_DASHBOARD);
  await open(NESTRA_TERMS_AND_CONDITIONS);
  await page(({ resetToVault }) => resetToVault({ toastMessage: 'Done' }));
  expect(routes()).toEqual([
    [NESTRA_DASHBOARD, undefined],
    [NESTRA_MANAGE_GOAL, { toastMessage: 'Done' }],
  ]);
  await modal(({ goToDashboard }) => goToDashboard());
  expect(routes()).toEqual([[NESTRA_DASHBOARD, undefined]]);
  expect(dashboards.size).toBe(1);
});

test('the first dashboard takes the place of the pages that led to it', async () => {
  const { page, routes } = await draw(NESTRA_TERMS_AND_CONDITIONS);
  await page(({ goToDashboard }) => goToDashboard({ isFirstTime: true }));
  expect(routes()).toEqual([[NESTRA_DASHBOARD, { isFirstTime: true }]]);
});
