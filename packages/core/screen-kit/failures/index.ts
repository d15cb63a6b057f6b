export { ErrorBoundaryModal } from './ErrorBoundaryModal.tsx';
export type { ErrorBoundaryState } from './ErrorBoundaryState.ts';
export { OfflineModal } from './OfflineModal.tsx';
export { TryAgain } from './TryAgain.tsx';
