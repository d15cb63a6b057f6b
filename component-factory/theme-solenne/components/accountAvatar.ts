import type { AccountAvatarRecord } from '@component-factory/base/theme';

export const AccountAvatarTheme: AccountAvatarRecord = {};
