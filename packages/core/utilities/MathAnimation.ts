/** Runs in worklets. */
export const MathAnimation = {
  /** Where a quadratic Bézier curve stands at a progress from 0 to 1. */
  calcBezierQuad: (progress: number, start: number, control: number, end: number): number => {
    'worklet';
    const rest = 1 - progress;
    return rest * rest * start + 2 * rest * progress * control + progress * progress * end;
  },
};
