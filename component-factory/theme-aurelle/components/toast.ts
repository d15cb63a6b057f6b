import type { ToastRecord } from '@component-factory/base/theme';

export const ToastTheme: ToastRecord = {};
