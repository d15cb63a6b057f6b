import { propsWithDefaults } from '@component-factory/base';
import type { ReactNode } from 'react';
import type { PopperEngine, PopperOptions } from './types.ts';
import { usePopperEngine } from './usePopperEngine.ts';

const DEFAULTS = {
  gap: 16,
  overflowGap: 16,
  boundaryGap: 16,
  boundaryThreshold: 100,
  defaultPlacement: 'top',
  autoAdjustmentsResponsiveness: 'fast',
  animationPresets: 'default',
  onContextChange: 'close',
  positionStrategy: 'portal',
} as const satisfies Partial<PopperOptions>;

/** Makes a popper of any drawing: a component that hands it the engine's result beside its own properties. */
export const poppable = <P extends object>(render: (props: PopperEngine & P) => ReactNode) => {
  const Poppable = (props: Partial<PopperOptions> & P) => {
    const engine = usePopperEngine(propsWithDefaults<Partial<PopperOptions>, typeof DEFAULTS>(props, DEFAULTS));
    return render({ ...engine, ...props });
  };
  return Poppable;
};
