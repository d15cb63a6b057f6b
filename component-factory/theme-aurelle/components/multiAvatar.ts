/*
 * Exports an empty record, so this theme sets no multi avatar values.
 */
import type { MultiAvatarRecord } from '@component-factory/base/theme';

export const MultiAvatarTheme: MultiAvatarRecord = {};
