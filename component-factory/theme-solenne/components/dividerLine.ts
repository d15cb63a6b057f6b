/*
 * Leaves the divider line theme empty, so it sets no values of its own.
 */
import type { DividerLineRecord } from '@component-factory/base/theme';

export const DividerLineTheme: DividerLineRecord = {};
