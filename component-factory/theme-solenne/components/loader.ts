import type { LoaderRecord } from '@component-factory/base/theme';

export const LoaderTheme: LoaderRecord = { overlayVariant: 'systemProcessing', size: { width: 100, height: 100 } };
