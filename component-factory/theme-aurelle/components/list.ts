/*
 * Exports an empty record, so this theme sets no list values.
 */
import type { ListRecord } from '@component-factory/base/theme';

export const ListTheme: ListRecord = {};
