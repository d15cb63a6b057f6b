/*
 * Returns a new, empty header bar theme on each call.
 */
import type { HeaderNavBarRecord } from '@component-factory/base/theme';

export const generateHeaderNavBarTheme = (): HeaderNavBarRecord => ({});
