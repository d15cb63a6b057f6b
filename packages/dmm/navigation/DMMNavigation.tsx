import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { NativeAppFlow } from '@vantor/core/config';
import { ErrorHub, ErrorTopic } from '@vantor/core/errors';
import { difference } from 'es-toolkit';
import { type ComponentType, memo, useEffect } from 'react';
import type { DmmInitialContext } from '#state/base/types.ts';
import type { DmmRoute } from './DmmNavigationContext.ts';
import type { DmmParamList } from './DmmParamList.ts';
import { DMMPaths as Paths } from './DMMPaths.ts';
import { pages } from './pages.ts';
import { presentations } from './presentations.ts';
import { useSetupExit } from './useSetupExit.ts';

const { Navigator, Screen } = createNativeStackNavigator<DmmParamList>();
const OPTIONS = { headerShown: false, gestureEnabled: false };

/** The routes of each part of the flow; it opens with the first. */
type Routes = readonly [DmmRoute, ...DmmRoute[]];
const setupRoutes: Routes = [
  Paths.DMM_SETUP_ON_BOARDING,
  Paths.DMM_SETUP_INTERSTITIAL,
  Paths.DMM_SETUP_ACCOUNTS,
  Paths.DMM_SETUP_TRANSITION,
  Paths.DMM_SETUP_DATE,
  Paths.DMM_SETUP_CREATE_ACCOUNT,
  Paths.DMM_SETUP_TRANSITION_DELAY,
];
const dashboardRoutes: Routes = [Paths.DMM_DASHBOARD, ...difference(Object.values(Paths), [...setupRoutes, Paths.DMM_DASHBOARD])];
const assignCategoryRoutes: Routes = [
  Paths.DMM_ASSIGN_CATEGORY,
  Paths.DMM_EDIT_CUSTOM_CATEGORIES,
  Paths.DMM_NEW_CATEGORY_NAME,
  Paths.DMM_NEW_CATEGORY_ICON,
  Paths.DMM_EDIT_CATEGORY,
];
const assignTagsRoutes: Routes = [Paths.DMM_ADD_TAGS];

/** Ends the flow as any other failure does: an empty screen would tell the customer nothing. */
const MissingPage = ({ route }: { route: DmmRoute }) => {
  useEffect(() => ErrorHub.postError(ErrorTopic.FATAL, { name: 'DMMNavigation', message: `There is no page "${route}"` }), [route]);
  return null;
};

interface StackProps {
  routes: Routes;
  /** Of the first page. */
  params?: DmmParamList[DmmRoute];
}

const Stack = ({ routes, params }: StackProps) => {
  const [first] = routes;
  if (!getPage(first)) return <MissingPage route={first} />;
  return (
    <Navigator initialRouteName={first} screenOptions={OPTIONS}>
      {routes.flatMap((route) => {
        const getComponent = getPage(route);
        const initialParams = route === first ? params : undefined;
        return getComponent
          ? [<Screen key={route} name={route} getComponent={getComponent} options={presentations[route]} initialParams={initialParams} />]
          : [];
      })}
    </Navigator>
  );
};

const SetupNavigation = () => {
  useSetupExit();
  return <Stack routes={setupRoutes} />;
};

const getPage = (route: DmmRoute): (() => ComponentType) | undefined => {
  if (route !== Paths.DMM_SETUP_ON_BOARDING_NAVIGATION) return pages[route];
  return pages[setupRoutes[0]] && (() => SetupNavigation);
};

interface DMMNavigationProps {
  subFlow?: string;
  initialContext: DmmInitialContext;
}

/** The pages of the part of the flow that the host opened. */
export const DMMNavigation = memo(({ subFlow, initialContext }: DMMNavigationProps) => {
  if (subFlow === NativeAppFlow.DMM_ASSIGN_TAGS) return <Stack routes={assignTagsRoutes} params={{ initialContext }} />;
  if (subFlow === NativeAppFlow.DMM_ASSIGN_CATEGORY) {
    return <Stack routes={assignCategoryRoutes} params={{ initialContext, transactionId: initialContext.transactionId }} />;
  }
  return <Stack routes={dashboardRoutes} params={{ subFlow }} />;
});
