/*
 * Exports an empty record, so this theme sets no timeline values.
 */
import type { TimelineRecord } from '@component-factory/base/theme';

export const TimelineTheme: TimelineRecord = {};
