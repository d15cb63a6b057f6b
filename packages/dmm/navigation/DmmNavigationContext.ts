import { createContext } from 'react';
import type { DmmParamList } from './DmmParamList.ts';

export type DmmRoute = keyof DmmParamList;

/** A page with what it is opened with: `navigate(...target)`. */
export type DmmTarget = {
  [Route in DmmRoute]: undefined extends DmmParamList[Route]
    ? [route: Route, params?: DmmParamList[Route]]
    : [route: Route, params: DmmParamList[Route]];
}[DmmRoute];

type Open = (...target: DmmTarget) => void;

/** The ways from one page of the flow to another. */
export interface DmmNavigation {
  /** Opens a page; goes back to it when it is open already; on the page itself, changes its parameters. */
  navigate: Open;
  /** Opens a page even above another of its kind. */
  push: Open;
  /** Opens a page with nothing but the dashboard below it. */
  openAboveDashboard: Open;
  /** Opens a page in place of the one in front; when another of its kind lies right below, that one gets the parameters. */
  replace: Open;
  goBack: () => void;
  /** Whether there is such a page to open from here; what leads to it isn't shown otherwise. */
  canOpen: (route: DmmRoute) => boolean;
}

/** Takes the place of the navigator for what is drawn within it. */
export const DmmNavigationContext = createContext<DmmNavigation | undefined>(undefined);
