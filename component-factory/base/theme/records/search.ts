import type { IconForm } from '../../icon/types.ts';
import type { BrandTokens } from '../builders.ts';

export const searchTheme = ({ spacing }: BrandTokens, filterImage: IconForm, expandDirection: 'toLeft' | 'toRight') => ({
  /** The filter button beside the field. */
  button: { appearance: 'secondary' as const, filterImage, expandDirection },
  input: { containerProps: { marginRight: spacing.s4 } },
});

export type SearchRecord = ReturnType<typeof searchTheme>;
