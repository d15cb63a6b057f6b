/*
 * Wraps two components with the same props as one, which picks between them at each drawing.
 */
import type { ComponentType, ReactElement } from 'react';
import { useIsFirstBrand } from './useIsFirstBrand.ts';

type BrandComponents<P> = { tvq: ComponentType<P>; qx: ComponentType<P>; displayName?: string };

/** A component with a variant for each brand. */
export const withMultiApp = <P extends object>({ tvq: Tvq, qx: Qx, displayName }: BrandComponents<P>) => {
  const MultiApp = (props: P): ReactElement => (useIsFirstBrand() ? <Tvq {...props} /> : <Qx {...props} />);
  // An empty name becomes undefined too, so React falls back to its own naming.
  MultiApp.displayName = displayName || undefined;
  return MultiApp;
};
