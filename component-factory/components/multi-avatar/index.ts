export { MultiAvatar, type MultiAvatarProps } from './MultiAvatar.tsx';
