export { DrawerNative, type DrawerNativeProps } from './DrawerNative.tsx';
export type { DrawerPhase } from './useSheet.ts';
