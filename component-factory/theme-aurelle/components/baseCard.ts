/*
 * Exports one empty record, so no base card values are set.
 */
import type { BaseCardRecord } from '@component-factory/base/theme';

export const BaseCardTheme: BaseCardRecord = {};
