/** Above every layer of a screen. */
export const ToastConstants = { Z_INDEX: 200_000 } as const;
