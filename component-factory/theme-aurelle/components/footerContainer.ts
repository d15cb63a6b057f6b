/*
 * Returns a new empty record per call, so callers share no object.
 */
import type { FooterContainerRecord } from '@component-factory/base/theme';

export const generateFooterContainerTheme = (): FooterContainerRecord => ({});
