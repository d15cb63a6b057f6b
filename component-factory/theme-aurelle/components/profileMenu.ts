import type { ProfileMenuRecord } from '@component-factory/base/theme';

export const ProfileMenuTheme: ProfileMenuRecord = {};
