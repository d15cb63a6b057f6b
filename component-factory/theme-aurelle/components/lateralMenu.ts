/*
 * Supplies an empty record, so no lateral menu settings are defined here.
 */
import type { LateralMenuRecord } from '@component-factory/base/theme';

export const LateralMenuTheme: LateralMenuRecord = {};
