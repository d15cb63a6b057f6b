import { toMerged } from 'es-toolkit';
import { useSplitSx } from '#split-sx/index.ts';
import type { ComposedElementProps, ComposedElementSx } from './types.ts';

const OWN = ['size', 'icon', 'fill'] as const;

/** Lays the size, icon and colour of responsive styles over the properties, and the others over the container's styles. */
export const useResponsiveComposedElementSx = <P extends ComposedElementProps>(sx: ComposedElementProps['sx'], props: P): P => {
  const { own, styles } = useSplitSx<ComposedElementSx>(sx, OWN);
  return sx ? { ...toMerged(props, own), container: { styles: { ...props.container?.styles, ...styles } } } : props;
};
