export { CircleGraph } from './CircleGraph.tsx';
export type { CircleGraphProps, CircleGraphSegmentStyle } from './types.ts';
export { useCircleGraphAnimation } from './useCircleGraphAnimation.ts';
export { distributeWeights, incrementSum } from './weights.ts';
