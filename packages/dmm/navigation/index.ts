export { DmmNavigationContext } from './DmmNavigationContext.ts';
export { DMMPaths } from './DMMPaths.ts';
export { inertNavigation } from './inertNavigation.ts';
