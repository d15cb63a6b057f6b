export { MissingInTheme } from './MissingInTheme.tsx';
