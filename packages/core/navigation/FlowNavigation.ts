import type { ComponentType } from 'react';

/** The page of each route, loaded when it first opens; a route without one isn't in the navigation. */
export type Pages<ParamList> = Partial<Record<keyof ParamList, () => ComponentType>>;

/** A page with what it is opened with: `navigate(...target)`. */
export type Target<ParamList> = {
  [Route in keyof ParamList]: undefined extends ParamList[Route]
    ? [route: Route, params?: ParamList[Route]]
    : [route: Route, params: ParamList[Route]];
}[keyof ParamList];

type Open<ParamList> = (...target: Target<ParamList>) => void;

/** The ways from one page of a flow to another. */
export interface FlowNavigation<ParamList> {
  /** Opens a page; goes back to it when it is open already; on the page itself, changes its parameters. */
  navigate: Open<ParamList>;
  /** Opens a page even above another of its kind. */
  push: Open<ParamList>;
  /** Opens a page with nothing but the dashboard below it; in a part of the flow without one, the part's first page. */
  openAboveDashboard: Open<ParamList>;
  /** The same with several pages, one above the other. */
  openSeries: (targets: readonly Target<ParamList>[]) => void;
  /** Opens a page with nothing below it. */
  openAlone: Open<ParamList>;
  /** Opens a page in place of this one; when another of its kind lies right below, that one gets the parameters. */
  replace: Open<ParamList>;
  /** Closes this page. Like `pop` and `replace`, it does nothing once the page isn't in front. */
  goBack: () => void;
  /** Closes this page and those right below it, so many in all. */
  pop: (count: number) => void;
  /** Whether there is such a page to open from here; what leads to it isn't shown otherwise. */
  canOpen: (route: keyof ParamList) => boolean;
}
