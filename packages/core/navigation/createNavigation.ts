import { CommonActions, type GenericNavigation, type NavigationState, type ParamListBase, StackActions } from '@react-navigation/native';
import type { FlowNavigation } from './FlowNavigation.ts';

export type Router = Pick<GenericNavigation<ParamListBase>, 'dispatch' | 'getParent' | 'getState' | 'goBack' | 'isFocused'>;

/** The nearest stack that has the page, from the innermost one outwards. */
const findStack = (router: Router | undefined, route: string): NavigationState | undefined => {
  const stack = router?.getState();
  return !router || stack?.routeNames.includes(route) ? stack : findStack(router.getParent(), route);
};

/** A flow's navigation, made from that of a page. */
export const createNavigation = (router: Router, dashboard: string): FlowNavigation<ParamListBase> => {
  type Page = { name: string; key?: string; params?: object };
  /** A page that is open already keeps its key, and with it all that it shows. */
  const openOnly = (stack: NavigationState, routes: Page[]) =>
    router.dispatch({ ...CommonActions.reset({ index: routes.length - 1, routes }), target: stack.key });
  const openAbove = (pages: Page[]) => {
    const stack = findStack(router, pages.at(-1)!.name);
    if (!stack) return;
    const first = stack.routeNames.includes(dashboard) ? { name: dashboard } : stack.routes[0]!;
    openOnly(stack, [stack.routes.find((route) => route.name === dashboard) ?? first, ...pages]);
  };
  /** What a page does once it is closed or covered concerns another page. */
  const whileInFront =
    <Values extends unknown[]>(act: (...values: Values) => void) =>
    (...values: Values) => {
      if (router.isFocused()) act(...values);
    };

  return {
    navigate: (name, params) => router.dispatch(CommonActions.navigate(name, params, { pop: true })),
    push: (name, params) => router.dispatch(StackActions.push(name, params)),
    openAboveDashboard: (name, params) => openAbove([{ name, params }]),
    openSeries: (targets) => openAbove(targets.map(([name, params]) => ({ name, params }))),
    openAlone: (name, params) => {
      const stack = findStack(router, name);
      if (stack) openOnly(stack, [{ name, key: stack.routes.find((route) => route.name === name)?.key, params }]);
    },
    replace: whileInFront((name, params) =>
      router.dispatch(({ routes }) =>
        routes.at(-2)?.name === name ? StackActions.popTo(name, params) : StackActions.replace(name, params),
      ),
    ),
    goBack: whileInFront(() => router.goBack()),
    pop: whileInFront((count) => router.dispatch(StackActions.pop(count))),
    canOpen: (route) => findStack(router, route) !== undefined,
  };
};
