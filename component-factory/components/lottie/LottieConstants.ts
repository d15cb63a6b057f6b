/** The size of an animation that is given none. */
export const LottieConstants = { DEFAULT_WIDTH: 100, DEFAULT_HEIGHT: 100 } as const;
