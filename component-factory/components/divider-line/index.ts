export { DividerLine, type DividerLineProps } from './DividerLine.tsx';
