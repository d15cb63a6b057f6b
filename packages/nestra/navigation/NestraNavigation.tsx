import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ErrorHub, ErrorTopic } from '@vantor/core/errors';
import { difference } from 'es-toolkit';
import { memo, useEffect } from 'react';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';
import { type NestraRoute, pages } from './pages.ts';
import { presentations } from './presentations.ts';

export type FirstRoute = typeof Paths.NESTRA_ONBOARDING_NAVIGATION | typeof Paths.NESTRA_DASHBOARD;

const { Navigator, Screen } = createNativeStackNavigator<NestraParamList>();
const OPTIONS = { headerShown: false, gestureEnabled: false };

const onboardingRoutes: NestraRoute[] = [Paths.NESTRA_ONBOARDING_STORIES, Paths.NESTRA_ONBOARDING_START, Paths.NESTRA_BLOCKING_REASONS];
const mainRoutes = difference(
  Object.values(Paths).filter((path) => path !== Paths.NESTRA),
  onboardingRoutes,
);

const drawScreens = (routes: readonly NestraRoute[]) =>
  routes.flatMap((route) => {
    const [page] = Object.values(pages[route] ?? {});
    return page ? [<Screen key={route} name={route} component={page} options={presentations[route]} />] : [];
  });

/** The dashboard stands in both stacks: from here it is reached without leaving the onboarding. */
const OnboardingNavigation = () => (
  <Navigator initialRouteName={Paths.NESTRA_ONBOARDING_STORIES} screenOptions={OPTIONS}>
    {drawScreens([...onboardingRoutes, Paths.NESTRA_DASHBOARD])}
  </Navigator>
);

const DashboardNavigation = ({ initialRouteName }: { initialRouteName: FirstRoute }) => (
  <Navigator initialRouteName={initialRouteName} screenOptions={OPTIONS}>
    {drawScreens(mainRoutes)}
    {pages[Paths.NESTRA_ONBOARDING_STORIES] && (
      <Screen
        name={Paths.NESTRA_ONBOARDING_NAVIGATION}
        component={OnboardingNavigation}
        options={presentations[Paths.NESTRA_ONBOARDING_NAVIGATION]}
      />
    )}
  </Navigator>
);

/** Ends the flow as any other failure does: an empty screen would tell the customer nothing. */
const MissingPage = ({ route }: { route: NestraRoute }) => {
  useEffect(() => ErrorHub.postError(ErrorTopic.FATAL, { name: 'NestraNavigation', message: `There is no page "${route}"` }), [route]);
  return null;
};

/** All pages of the savings vaults, from the first one on. */
export const NestraNavigation = memo(({ initialRouteName }: { initialRouteName: FirstRoute }) => {
  const firstPage = initialRouteName === Paths.NESTRA_DASHBOARD ? initialRouteName : Paths.NESTRA_ONBOARDING_STORIES;
  return pages[firstPage] ? <DashboardNavigation initialRouteName={initialRouteName} /> : <MissingPage route={firstPage} />;
});
