export { Avatar, type AvatarContent, type AvatarProps } from './Avatar.tsx';
