import type { RoundButtonRecord } from '@component-factory/base/theme';

export const generateRoundButtonTheme = (): RoundButtonRecord => ({});
