export type { FlowNavigation, Pages, Target } from './FlowNavigation.ts';
export { inertNavigation } from './inertNavigation.ts';
export { namePages } from './namePages.ts';
export { PageStack, type Presentations } from './PageStack.tsx';
export { routesOf } from './routesOf.ts';
export { StandInNavigation } from './StandInNavigation.tsx';
export { useFlowNavigation } from './useFlowNavigation.ts';
export { useOperationLock } from './useOperationLock.ts';
