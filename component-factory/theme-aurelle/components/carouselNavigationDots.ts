/*
 * Supplies an empty record, so no carousel dot settings are defined here.
 */
import type { CarouselNavigationDotsRecord } from '@component-factory/base/theme';

export const CarouselNavigationDotsTheme: CarouselNavigationDotsRecord = {};
