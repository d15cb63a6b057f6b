export const CurrencyConstants = {
  LOCALE: 'en-US',
  THOUSAND_SEPARATOR_TOKEN: '$_THOUSAND_SEPARATOR_TOKEN_$',
  DECIMAL_PLACES: 2,
  US_THOUSAND_SEPARATOR: ',',
  US_DECIMAL_SEPARATOR: '.',
  PT_THOUSAND_SEPARATOR: ' ',
  PT_DECIMAL_SEPARATOR: ',',
  PT_BR_THOUSAND_SEPARATOR: '.',
  PT_BR_DECIMAL_SEPARATOR: ',',
  NEGATIVE_SIGN: '-',
  POSITIVE_SIGN: '+',
} as const;

/** What stands in place of an amount that isn't known. */
export const UNKNOWN_AMOUNT = '—';

type Separators = { decimalSeparator: string; thousandSeparator: string };
type CurrencyOptions = {
  /** A text is read as typed digits, the last of them the cents. */
  floatValue?: number | string;
  decimalScale?: number;
  hideDecimalScale?: boolean;
  config?: { mode: 'locale'; locale: string } | Separators;
};

const writers = new Map<string, Intl.NumberFormat>();

function writerFor(locale: string, digits: number): Intl.NumberFormat {
  const key = `${locale} ${digits}`;
  const known = writers.get(key);
  if (known) return known;
  const writer = new Intl.NumberFormat(locale, { minimumFractionDigits: digits, maximumFractionDigits: digits });
  writers.set(key, writer);
  return writer;
}

const readTypedDigits = (text: string, digits: number) => Number(text.replaceAll(/\D/g, '')) / 10 ** digits;

/** Writes an amount without its currency. */
export function toCurrency({
  floatValue = Number.NaN,
  decimalScale = CurrencyConstants.DECIMAL_PLACES,
  hideDecimalScale,
  config,
}: CurrencyOptions): string {
  const digits = hideDecimalScale ? 0 : decimalScale;
  const amount = typeof floatValue === 'string' ? readTypedDigits(floatValue, digits) : floatValue;
  if (Number.isNaN(amount)) return UNKNOWN_AMOUNT;
  // Platforms round differently; rounded beforehand, the amount reads the same on all. Zero keeps its sign.
  const rounded = amount && Number(amount.toFixed(digits));

  if (config && 'mode' in config) return writerFor(config.locale, digits).format(rounded);
  const text = writerFor(CurrencyConstants.LOCALE, digits).format(rounded);
  if (!config) return text;
  return text
    .replaceAll(CurrencyConstants.US_THOUSAND_SEPARATOR, CurrencyConstants.THOUSAND_SEPARATOR_TOKEN)
    .replace(CurrencyConstants.US_DECIMAL_SEPARATOR, () => config.decimalSeparator)
    .replaceAll(CurrencyConstants.THOUSAND_SEPARATOR_TOKEN, () => config.thousandSeparator);
}

export const formatPortugueseCurrency = (floatValue?: number | string, decimalScale = 2): string =>
  toCurrency({
    floatValue,
    decimalScale,
    config: { decimalSeparator: CurrencyConstants.PT_DECIMAL_SEPARATOR, thousandSeparator: CurrencyConstants.PT_THOUSAND_SEPARATOR },
  });
