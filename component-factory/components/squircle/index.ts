export { createPerfectSquircle, getInnerRadius, type SquircleParams } from './outlines.ts';
export { SquircleView, type SquircleViewProps } from './SquircleView.tsx';
