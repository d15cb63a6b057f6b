/*
 * Splits an amount by the currency locale and sets its integer part in the outer type, with
 * decimals and currency smaller. The non-breaking space keeps the currency on the same line as the
 * decimals.
 */
import { disassembleFloatValue, unicode, useCurrencyLocale } from '@component-factory/base';
import { leaveHeight, Typography, type TypographyProps } from '@component-factory/components';

interface CompactAmountProps extends Pick<TypographyProps, 'fontWeight'> {
  amount: number;
  currency?: string;
}

/** An amount with small decimals. */
export const CompactAmount = ({ amount, currency = 'EUR', fontWeight = 'strong' }: CompactAmountProps) => {
  const locale = useCurrencyLocale();
  // The sign is asked for below zero only: -12.5 passes true, 0 and 12.5 pass false.
  const { formattedInteger, decimalSeparator, decimalValue } = disassembleFloatValue({ locale, floatValue: amount, signed: amount < 0 });
  return (
    <Typography fontWeight={fontWeight} textAlign="right">
      {formattedInteger}
      <Typography {...leaveHeight({ appearance: 'body-75-01', fontWeight })}>{decimalSeparator + decimalValue}</Typography>
      <Typography {...leaveHeight({ appearance: 'body-75-01', fontWeight: 'slim' })}>{unicode.NBSP + currency}</Typography>
    </Typography>
  );
};
