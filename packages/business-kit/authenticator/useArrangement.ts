import { useBreakpoint } from '@component-factory/base';
import { parseAlign } from './parseAlign.ts';
import type { AuthenticatorLayout } from './types.ts';

/** How the parts of the block stand to each other on this screen. */
export const useArrangement = ({ mode = 'default', align, enableHorizontalView = false }: AuthenticatorLayout) => {
  const isDesktop = useBreakpoint() === 'desktop';
  const isFull = mode === 'full';
  return {
    isDesktop,
    isFull,
    isDrawer: mode === 'drawer',
    /** Side by side, with all from the left. */
    isBeside: isDesktop && enableHorizontalView && !isFull,
    /** Where contents stand across their column. */
    across: enableHorizontalView ? ('center' as const) : parseAlign(align),
  };
};
