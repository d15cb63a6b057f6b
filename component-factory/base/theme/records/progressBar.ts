/*
 * Types for a progress bar's colours and width animation; the light colours are required, the dark
 * ones optional, and the easing is linear.
 */
import type { SxColor } from '#styles/types.ts';

export type ProgressBarColors = Record<'container' | 'content', { backgroundColor: SxColor }>;

export type ProgressBarRecord = {
  variant: { light: ProgressBarColors; dark?: ProgressBarColors };
  animation: { content: { width: { duration: number; easing: { easingType: 'linear' } } } };
};
