import type { StyleRecord } from '#styles/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { GradientStop } from '../types.ts';
import type { PlainColor } from '../tokens.ts';

type SkeletonVariant = {
  size: { maxWidth: number };
  animation: { iterationDelay: number; duration: number; props: { colors: readonly GradientStop[]; useAngle: boolean; angle: number } };
  colors: { bone: { background: PlainColor } };
};

export type SkeletonRecord = {
  variants: Record<'light' | 'dark', SkeletonVariant>;
  size: Record<'bone' | 'container', StyleRecord>;
};

const variant = (bone: PlainColor, [edge, middle]: [PlainColor, PlainColor], opacity: number): SkeletonVariant => ({
  size: { maxWidth: 120 },
  animation: {
    iterationDelay: 20,
    duration: 700,
    props: {
      colors: [
        { value: edge, opacity: 0 },
        { value: middle, opacity },
        { value: edge, opacity: 0 },
      ],
      useAngle: true,
      angle: 90,
    },
  },
  colors: { bone: { background: bone } },
});

/** `darkBand`: the colours of the dark variant's band at its edges and in its middle. */
export const skeletonTheme = ({ palette: { color_01: neutral } }: BrandTokens, darkBand: [PlainColor, PlainColor]): SkeletonRecord => ({
  variants: {
    light: variant(neutral[80], [neutral[50], neutral[50]], 80),
    dark: variant(neutral[50], darkBand, 70),
  },
  size: {
    bone: { overflow: 'hidden', position: 'relative' },
    container: { flexDirection: 'column', position: 'relative' },
  },
});
