export { Compose, type ComposeProps } from './Compose.tsx';
