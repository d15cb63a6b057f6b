import { NativeAppFlow } from '@vantor/core/config';
import { PageStack } from '@vantor/core/navigation';
import { difference } from 'es-toolkit';
import { memo } from 'react';
import type { DmmInitialContext } from '#state/base/types.ts';
import type { DmmRoute } from './DmmParamList.ts';
import { DMMPaths as Paths } from './DMMPaths.ts';
import { pages } from './pages.ts';
import { presentations } from './presentations.ts';
import { useSetupExit } from './useSetupExit.ts';

const setupRoutes: DmmRoute[] = [
  Paths.DMM_SETUP_ON_BOARDING,
  Paths.DMM_SETUP_INTERSTITIAL,
  Paths.DMM_SETUP_ACCOUNTS,
  Paths.DMM_SETUP_TRANSITION,
  Paths.DMM_SETUP_DATE,
  Paths.DMM_SETUP_CREATE_ACCOUNT,
  Paths.DMM_SETUP_TRANSITION_DELAY,
];
const dashboardRoutes = difference(Object.values(Paths), setupRoutes);
const assignCategoryRoutes: DmmRoute[] = [
  Paths.DMM_EDIT_CUSTOM_CATEGORIES,
  Paths.DMM_NEW_CATEGORY_NAME,
  Paths.DMM_NEW_CATEGORY_ICON,
  Paths.DMM_EDIT_CATEGORY,
];

const SetupNavigation = () => {
  useSetupExit();
  return <PageStack pages={pages} presentations={presentations} first={Paths.DMM_SETUP_ON_BOARDING} routes={setupRoutes} />;
};

interface DMMNavigationProps {
  subFlow?: string;
  initialContext: DmmInitialContext;
}

/** The pages of the part of the flow that the host opened. */
export const DMMNavigation = memo(({ subFlow, initialContext }: DMMNavigationProps) => {
  if (subFlow === NativeAppFlow.DMM_ASSIGN_TAGS) {
    return <PageStack pages={pages} first={Paths.DMM_ADD_TAGS} params={{ initialContext }} />;
  }
  if (subFlow === NativeAppFlow.DMM_ASSIGN_CATEGORY) {
    const params = { initialContext, transactionId: initialContext.transactionId };
    return <PageStack pages={pages} first={Paths.DMM_ASSIGN_CATEGORY} params={params} routes={assignCategoryRoutes} />;
  }
  return (
    <PageStack
      pages={{ ...pages, [Paths.DMM_SETUP_ON_BOARDING_NAVIGATION]: () => SetupNavigation }}
      presentations={presentations}
      first={Paths.DMM_DASHBOARD}
      params={{ subFlow }}
      routes={dashboardRoutes}
    />
  );
});
