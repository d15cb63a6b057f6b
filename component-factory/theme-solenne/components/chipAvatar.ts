import type { ChipAvatarRecord } from '@component-factory/base/theme';

export const ChipAvatarTheme: ChipAvatarRecord = {};
