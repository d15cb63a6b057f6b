import { skeletonTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const neutral = tokens.palette.color_01;

export const SkeletonTheme = skeletonTheme(tokens, [neutral[70], neutral[70]]);
