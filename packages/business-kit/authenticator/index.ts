export * from '#credentials/index.ts';
export { AuthenticatorBlock } from './AuthenticatorBlock.tsx';
export type { AuthenticatorBlockProps } from './types.ts';
