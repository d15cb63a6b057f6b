import type { ModalRecord } from '@component-factory/base/theme';

export const ModalTheme: ModalRecord = {};
