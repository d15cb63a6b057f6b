export { ChatBalloon } from './ChatBalloon.tsx';
export { ChatBalloonBody } from './ChatBalloonBody.tsx';
export type { ChatBalloonProps } from './types.ts';
