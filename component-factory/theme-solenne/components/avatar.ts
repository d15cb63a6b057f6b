import type { AvatarRecord } from '@component-factory/base/theme';

export const AvatarTheme: AvatarRecord = {};
