import { mergeRefs, propsWithDefaults } from '@component-factory/base';
import { omit, pick } from 'es-toolkit';
import { type ReactNode, type Ref, useMemo } from 'react';
import type { PopperEngine, PopperHandle, PopperOptions } from './types.ts';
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

/** What the engine keeps to itself. */
const OWN = [
  'visible',
  'gap',
  'overflowGap',
  'boundaryGap',
  'boundaryThreshold',
  'defaultPlacement',
  'overrideAutoPlacement',
  'ignoredPlacements',
  'autoAdjustmentsResponsiveness',
  'animationPresets',
  'delayPopup',
  'delayBackdrop',
  'onContextChange',
  'positionStrategy',
] as const satisfies (keyof PopperOptions)[];
type Own = Partial<Pick<PopperOptions, (typeof OWN)[number]>>;

/** Makes a popper of any drawing: a component that hands it the engine's result beside its own properties. */
export const poppable = <P extends object>(render: (props: PopperEngine & P & { ref: Ref<PopperHandle> }) => ReactNode) => {
  const Poppable = ({ ref, ...props }: Own & P & { ref?: Ref<PopperHandle> }) => {
    const merged = useMemo(() => mergeRefs([ref]), [ref]); // there is one for the drawing in any case
    const options: Own = pick(props as Own, [...OWN]);
    const engine = usePopperEngine({ ...propsWithDefaults<Own, typeof DEFAULTS>(options, DEFAULTS), ref: merged });
    return render({ ...engine, ...(omit(props, [...OWN]) as unknown as P), ref: merged });
  };
  return Poppable;
};
