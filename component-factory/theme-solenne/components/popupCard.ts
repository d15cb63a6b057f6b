import type { PopupCardRecord } from '@component-factory/base/theme';

export const PopupCardTheme: PopupCardRecord = {};
