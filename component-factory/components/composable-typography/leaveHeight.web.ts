import type { TypographyProps } from '#typography/index.ts';

/** A browser's line is as high as its highest part. */
export const leaveHeight = (look: TypographyProps): TypographyProps => look;
