/*
 * Supplies an empty record, so no client card settings are defined here.
 */
import type { ClientCardRecord } from '@component-factory/base/theme';

export const ClientCardTheme: ClientCardRecord = {};
