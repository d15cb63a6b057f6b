/*
 * Sets the track and fill colours of the light progress bar and animates width changes linearly
 * with a duration of 400.
 */
import type { ProgressBarRecord } from '@component-factory/base/theme';

export const ProgressBarTheme: ProgressBarRecord = {
  variant: { light: { container: { backgroundColor: 'color_01.80' }, content: { backgroundColor: 'color_02.100' } } },
  animation: { content: { width: { duration: 400, easing: { easingType: 'linear' } } } },
};
