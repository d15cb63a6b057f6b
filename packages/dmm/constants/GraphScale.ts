export const GraphScale = { LINEAR_SCALE: 'linear' } as const;
export type GraphScale = (typeof GraphScale)[keyof typeof GraphScale];
