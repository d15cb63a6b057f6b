export type LoaderRecord = {
  /** The overlay's look behind the animation. */
  overlayVariant: 'systemProcessing';
  size: { width: number; height: number };
};
