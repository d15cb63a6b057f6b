export { MountOpacity } from './MountOpacity.tsx';
