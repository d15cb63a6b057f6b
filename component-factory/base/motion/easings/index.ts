/** Speed curves for timed runs, as worklets. */
export const easings = {
  linear: (t: number): number => {
    'worklet';
    return t;
  },
  easeInQuad: (t: number): number => {
    'worklet';
    return t * t;
  },
  easeOutQuad: (t: number): number => {
    'worklet';
    return t * (2 - t);
  },
  easeInOutQuad: (t: number): number => {
    'worklet';
    // Both halves meet at 0.5: 0.25 gives 0.125 and 0.75 gives 0.875.
    return t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2;
  },
  easeInOutCubic: (t: number): number => {
    'worklet';
    return t < 0.5 ? 4 * t ** 3 : 1 - 4 * (1 - t) ** 3;
  },
  easeInOutBounce: (t: number): number => {
    'worklet';
    // Measures outwards from the middle, so the two halves mirror each other. At t 0.5, x and
    // height are 0, which gives 0.5; at t 0, x is 2.75 and height 0.015625 + 0.984375 = 1, which
    // gives 0.
    const x = Math.abs(2 * t - 1) * 2.75;
    let [middle, floor] = [2.625, 0.984375];
    if (x < 1) [middle, floor] = [0, 0];
    else if (x < 2) [middle, floor] = [1.5, 0.75];
    else if (x < 2.5) [middle, floor] = [2.25, 0.9375];
    const height = (x - middle) ** 2 + floor;
    return t < 0.5 ? (1 - height) / 2 : (1 + height) / 2;
  },
};
