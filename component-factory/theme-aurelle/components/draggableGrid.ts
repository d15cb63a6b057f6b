/*
 * Supplies an empty record, so no draggable grid settings are defined here.
 */
import type { DraggableGridRecord } from '@component-factory/base/theme';

export const DraggableGridTheme: DraggableGridRecord = {};
