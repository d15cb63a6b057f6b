import type { StyleRecord } from '@component-factory/base';
import { useSplitSx } from '#split-sx/index.ts';
import type { TypographyProps, TypographySx } from './types.ts';

const OWN = ['appearance', 'colorToken'] as const;

/** Takes a text's appearance and colour out of its responsive styles. */
export const useResponsiveTypographySx = (
  sx: TypographyProps['sx'],
): Pick<TypographySx, 'appearance' | 'colorToken'> & { styles: StyleRecord } => {
  const { own, styles } = useSplitSx<TypographySx>(sx, OWN);
  return { appearance: own.appearance, colorToken: own.colorToken, styles };
};
