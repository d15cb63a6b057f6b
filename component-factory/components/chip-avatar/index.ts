export { ChipAvatar, type ChipAvatarProps } from './ChipAvatar.tsx';
