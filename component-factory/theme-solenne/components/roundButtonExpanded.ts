import type { RoundButtonExpandedRecord } from '@component-factory/base/theme';

export const generateRoundButtonExpandedTheme = (): RoundButtonExpandedRecord => ({});
