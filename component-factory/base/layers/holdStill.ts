/** A phone scrolls only what is made for it. */
export const holdStill = (): void => undefined;
