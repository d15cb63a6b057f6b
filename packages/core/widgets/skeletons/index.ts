export { LeanView } from './LeanView.tsx';
export { PDFLoadingSkeleton } from './PDFLoadingSkeleton.tsx';
export { Skeleton } from './Skeleton.tsx';
export { SkeletonLight, type SkeletonLightProps } from './SkeletonLight.tsx';
export { TransactionListSkeleton } from './TransactionListSkeleton.tsx';
