import { disassembleFloatValue, useCurrencyLocale } from '@component-factory/base';
import { composableTypography, tagCreator, type Tags } from '#composable-typography/index.ts';
import { Typography, type TypographyProps } from '#typography/index.ts';

export type FigureProps = {
  floatValue?: number;
  signed?: boolean;
  decimalScale?: number;
  hideDecimals?: boolean;
  /** What follows the number, with the tags that name its looks. */
  ending?: string;
  /** The look of the whole part. */
  baseProps: TypographyProps;
  /** The look of the decimals and of the ending's tags. */
  tags: Tags & { decimal: TypographyProps };
};

/** A number in the currency locale, its parts set in different sizes. */
export const Figure = ({ floatValue, signed, decimalScale, hideDecimals = false, ending = '', baseProps, tags }: FigureProps) => {
  const locale = useCurrencyLocale();
  const pieces = disassembleFloatValue({ locale, floatValue: floatValue ?? 0, signed, decimalScale });
  const decimals = hideDecimals || !pieces.decimalValue ? '' : tagCreator('decimal', pieces.decimalSeparator + pieces.decimalValue);
  const { accessibleText, elements } = composableTypography({ text: pieces.formattedInteger + decimals + ending, tags });
  return (
    <Typography {...baseProps} native={{ accessibilityLabel: accessibleText, ...baseProps.native }}>
      {elements}
    </Typography>
  );
};
