import { NativeAppFlow } from '@vantor/core/config';
import { PageStack, routesOf } from '@vantor/core/navigation';
import { difference } from 'es-toolkit';
import { memo } from 'react';
import { customCategoriesPages } from '#custom-categories/customCategoriesPages.ts';
import { setupPages } from '#setup/setupPages.ts';
import type { DmmInitialContext } from '#state/base/types.ts';
import { DMMPaths as Paths } from './DMMPaths.ts';
import { pages } from './pages.ts';
import { presentations } from './presentations.ts';
import { useSetupExit } from './useSetupExit.ts';

const setupRoutes = routesOf(setupPages);
const dashboardRoutes = difference(Object.values(Paths), setupRoutes);
const assignCategoryRoutes = routesOf(customCategoriesPages);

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
