/*
 * Turns a brand's compact rows into the measures of a text block, adding margins that do not
 * depend on the brand to the typography and suffix offset that do.
 */
import type { IconForm } from '../../icon/types.ts';
import type { TypographyAppearance } from '../tokens.ts';

export type InputTextBlockSize = 'medium' | 'xLarge' | 'xxLarge';
export type InputTextBlockMeasures = {
  inputAppearance: TypographyAppearance;
  suffixAppearance: TypographyAppearance;
  suffixAlignmentStyles: { marginLeft: number; marginBottom: number };
  defaultActionElementAlignmentStyles: { marginBottom: number };
};
export type InputTextBlockRecord = {
  size: Record<InputTextBlockSize, InputTextBlockMeasures>;
  /** Stands at the block's end while there is nothing to clear. */
  defaultActionElement: IconForm;
};

type Row = [input: TypographyAppearance, suffix: TypographyAppearance, suffixBottom: number];
export const inputTextBlockTheme = (rows: Record<InputTextBlockSize, Row>, defaultActionElement: IconForm): InputTextBlockRecord => {
  // The second argument is the bottom margin of the end icon and belongs to the size, not to the
  // brand: 6 for medium, 7 for xLarge, 10 for xxLarge. The suffix's bottom margin comes from the
  // row.
  const measures = ([inputAppearance, suffixAppearance, suffixBottom]: Row, actionBottom: number): InputTextBlockMeasures => ({
    inputAppearance,
    suffixAppearance,
    suffixAlignmentStyles: { marginLeft: 4, marginBottom: suffixBottom },
    defaultActionElementAlignmentStyles: { marginBottom: actionBottom },
  });
  return {
    size: { medium: measures(rows.medium, 6), xLarge: measures(rows.xLarge, 7), xxLarge: measures(rows.xxLarge, 10) },
    defaultActionElement,
  };
};
