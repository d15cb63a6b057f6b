import type { StyleRecord } from '@component-factory/base';
import { useSplitSx } from '#split-sx/index.ts';
import type { IconButtonProps, IconButtonSx } from './types.ts';

const OWN = ['appearance', 'iconSource', 'size', 'variant'] as const;

/** Lays the look that responsive styles carry over the properties, and gives the other styles apart. */
export const useResponsiveIconButtonSx = <P extends IconButtonProps>(sx: IconButtonProps['sx'], props: P): P & { styles: StyleRecord } => {
  const { own, styles } = useSplitSx<IconButtonSx>(sx, OWN);
  return { ...props, ...own, styles };
};
