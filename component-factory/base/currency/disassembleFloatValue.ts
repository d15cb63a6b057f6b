import { CurrencyConstants, toCurrency } from './toCurrency.ts';

const { NEGATIVE_SIGN, POSITIVE_SIGN, PT_BR_DECIMAL_SEPARATOR, PT_DECIMAL_SEPARATOR, US_DECIMAL_SEPARATOR } = CurrencyConstants;

const decimalSeparators: Partial<Record<string, string>> = { 'pt-BR': PT_BR_DECIMAL_SEPARATOR, 'pt-PT': PT_DECIMAL_SEPARATOR };

export function getSign(value?: number): '+' | '-' | '' {
  if (!value) return '';
  return value > 0 ? POSITIVE_SIGN : NEGATIVE_SIGN;
}

type AmountOptions = { locale: string; floatValue: number; signed?: boolean; decimalScale?: number };
type AmountPieces = { formattedInteger: string; decimalSeparator: string; decimalValue: string };

/** The pieces of an amount, for those who set them in different sizes. */
export function disassembleFloatValue({ locale, floatValue, signed = false, decimalScale = 2 }: AmountOptions): AmountPieces {
  const text = toCurrency({ floatValue, decimalScale, config: { mode: 'locale', locale } });
  const hasDecimals = decimalScale > 0 && Number.isFinite(floatValue);
  const end = hasDecimals ? text.length - decimalScale - 1 : text.length;

  return {
    formattedInteger: (signed ? getSign(floatValue) : '') + text.slice(0, end).replace(NEGATIVE_SIGN, ''),
    decimalSeparator: Number.isNaN(floatValue) ? '' : (decimalSeparators[locale] ?? US_DECIMAL_SEPARATOR),
    decimalValue: hasDecimals ? text.slice(end + 1).padEnd(decimalScale, '0') : '',
  };
}
