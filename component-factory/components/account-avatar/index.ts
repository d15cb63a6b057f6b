export { AccountAvatar } from './AccountAvatar.tsx';
export { AccountAvatarContent, AnimatedAccountAvatar, AvatarMemo } from './AccountAvatarParts.tsx';
export type { AccountAvatarHandle, AccountAvatarProps } from './types.ts';
