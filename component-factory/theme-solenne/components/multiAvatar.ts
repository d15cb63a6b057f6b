import { multiAvatarTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';
import { AvatarTheme } from './avatar.ts';

export const MultiAvatarTheme = multiAvatarTheme(tokens, AvatarTheme, 3);
