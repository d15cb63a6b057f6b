export const BaseContainerConstants = {
  /** The background of interstitial screens, from the bottom up. */
  GRADIENT: { start: { x: 0, y: 0 }, end: { x: 1, y: 1 }, locations: [0, 0.8], useAngle: true, angle: 0 },
};
