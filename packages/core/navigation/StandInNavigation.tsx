import { NavigationContext, type NavigationProp, NavigationRouteContext, type ParamListBase, type Route } from '@react-navigation/native';
import { noop } from 'es-toolkit';
import { createContext, type ReactNode, useMemo } from 'react';
import type { FlowNavigation } from './FlowNavigation.ts';
import { inertNavigation } from './inertNavigation.ts';

export const StandInContext = createContext<FlowNavigation<ParamListBase> | undefined>(undefined);

/** For what asks the navigator itself: a page that stays in front. */
const inertRouter = {
  navigate: noop,
  goBack: noop,
  dispatch: noop,
  reset: noop,
  setParams: noop,
  setOptions: noop,
  addListener: () => noop,
  removeListener: noop,
  getParent: () => undefined,
  getState: () => undefined,
  getId: () => undefined,
  canGoBack: () => false,
  isFocused: () => true,
} as unknown as NavigationProp<ParamListBase>;

interface StandInNavigationProps<ParamList> {
  /** What isn't given does nothing. */
  navigation?: Partial<FlowNavigation<ParamList>>;
  /** The page that the children believe to be; without one they know the page around them. */
  route?: Route<string>;
  children?: ReactNode;
}

/** Takes the navigator's place for pages that are drawn within another one, or above all. */
export const StandInNavigation = <ParamList extends object>({ navigation, route, children }: StandInNavigationProps<ParamList>) => {
  const standIn = useMemo(() => ({ ...inertNavigation, ...(navigation as Partial<FlowNavigation<ParamListBase>>) }), [navigation]);
  const page = <StandInContext value={standIn}>{children}</StandInContext>;
  if (!route) return page;
  return (
    <NavigationContext value={inertRouter}>
      <NavigationRouteContext value={route}>{page}</NavigationRouteContext>
    </NavigationContext>
  );
};
