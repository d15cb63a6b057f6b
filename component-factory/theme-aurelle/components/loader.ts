/*
 * Exports an empty record, so this theme adds no loader values.
 */
import type { LoaderRecord } from '@component-factory/base/theme';

export const LoaderTheme: LoaderRecord = {};
