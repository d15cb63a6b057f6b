import { CommonActions, type GenericNavigation, type ParamListBase, StackActions, useNavigation } from '@react-navigation/native';
import { use, useMemo } from 'react';
import { DMMPaths } from './DMMPaths.ts';
import { type DmmNavigation, DmmNavigationContext, type DmmRoute } from './DmmNavigationContext.ts';

type Router = Pick<GenericNavigation<ParamListBase>, 'dispatch' | 'getParent' | 'getState' | 'goBack'>;

const hasRoute = (router: Router | undefined, route: DmmRoute): boolean =>
  router !== undefined && (router.getState()?.routeNames.includes(route) || hasRoute(router.getParent(), route));

const createNavigation = (router: Router): DmmNavigation => ({
  navigate: (...[name, params]) => router.dispatch(CommonActions.navigate(name, params, { pop: true })),
  push: (...[name, params]) => router.dispatch(StackActions.push(name, params)),
  openAboveDashboard: (...[name, params]) =>
    router.dispatch(({ routes }) => {
      // The open dashboard keeps its key, and with it all that it shows.
      const { key, params: opened } = routes.find((route) => route.name === DMMPaths.DMM_DASHBOARD) ?? {};
      return CommonActions.reset({
        index: 1,
        routes: [
          { name: DMMPaths.DMM_DASHBOARD, key, params: opened },
          { name, params },
        ],
      });
    }),
  replace: (...[name, params]) =>
    router.dispatch(({ routes }) => (routes.at(-2)?.name === name ? StackActions.popTo(name, params) : StackActions.replace(name, params))),
  goBack: () => router.goBack(),
  canOpen: (route) => hasRoute(router, route),
});

/** The flow's navigation. Layers above the page get it from the page: their own knows no pages within pages. */
export const useDmmNavigation = (): DmmNavigation => {
  const replacement = use(DmmNavigationContext);
  const router = useNavigation();
  return useMemo(() => replacement ?? createNavigation(router), [replacement, router]);
};
