import { PageStack, routesOf } from '@vantor/core/navigation';
import { difference } from 'es-toolkit';
import { memo } from 'react';
import { onboardingPages } from '#onboarding/onboardingPages.ts';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';
import { pages } from './pages.ts';
import { presentations } from './presentations.ts';

export type FirstRoute = typeof Paths.NESTRA_ONBOARDING_NAVIGATION | typeof Paths.NESTRA_DASHBOARD;

const onboardingRoutes = routesOf(onboardingPages);
const mainRoutes = difference(
  Object.values(Paths).filter((path) => path !== Paths.NESTRA),
  onboardingRoutes,
);

/** The dashboard stands in both stacks: from here it is reached without leaving the onboarding. */
const OnboardingNavigation = () => (
  <PageStack pages={pages} first={Paths.NESTRA_ONBOARDING_STORIES} routes={[...onboardingRoutes, Paths.NESTRA_DASHBOARD]} />
);

/** All pages of the savings vaults, from the first one on. */
export const NestraNavigation = memo(({ initialRouteName }: { initialRouteName: FirstRoute }) => (
  <PageStack
    pages={{ ...pages, [Paths.NESTRA_ONBOARDING_NAVIGATION]: () => OnboardingNavigation }}
    presentations={presentations}
    first={initialRouteName}
    routes={mainRoutes}
  />
));
