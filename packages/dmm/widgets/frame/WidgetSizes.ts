/** The heights of the cards. */
export const WidgetSizes = { XS: 172, S: 228, M: 263 } as const;
export type WidgetSizes = (typeof WidgetSizes)[keyof typeof WidgetSizes];
