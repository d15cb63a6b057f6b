import type { PopupMenuRecord } from '@component-factory/base/theme';

export const generatePopupMenuTheme = (): PopupMenuRecord => ({});
