export { Paper, PaperContent } from './Paper.tsx';
export type { PaperContentProps, PaperProps } from './types.ts';
