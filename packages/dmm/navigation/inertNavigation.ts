import type { DmmNavigation } from './DmmNavigationContext.ts';

const stay = () => undefined;

/** For pages that are only shown: everything is offered, and nothing opens. */
export const inertNavigation: DmmNavigation = {
  navigate: stay,
  push: stay,
  openAboveDashboard: stay,
  replace: stay,
  goBack: stay,
  canOpen: () => true,
};
