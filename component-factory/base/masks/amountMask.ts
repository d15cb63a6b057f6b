import type { AmountMask, Mask } from './types.ts';

/**
 * An amount's content is its digits, with a comma before the decimals. A decimal mark that was typed as a dot stays a dot until
 * it is clear that it doesn't stand between thousands.
 */
const CONTENT = /^(-?)(\d*)(?:([.,])(\d*))?$/;
/** Beyond this many digits a number isn't exact. */
const MAX_DIGITS = 15;

const digitsOf = (text: string) => text.replaceAll(/\D/g, '');
const toNumber = (content: string) => Number(content.replace(',', '.'));

function partsOf(content: string) {
  const [, sign = '', whole = '', mark = '', decimals = ''] = CONTENT.exec(content) ?? [];
  return { sign, whole, mark, decimals };
}

/** Reads an amount as people write it: "1.234,56", "1,234.56", "12.5" and "EUR 1 234" alike. */
function readWrittenAmount(text: string): string {
  const written = text.replaceAll(/[^\d.,-]/g, '').replace(/([.,].*)[.,]$/, '$1');
  const sign = written.startsWith('-') ? '-' : '';
  const at = Math.max(written.lastIndexOf('.'), written.lastIndexOf(','));
  if (at < 0) return sign + digitsOf(written);

  const mark = written.charAt(at);
  const whole = written.slice(0, at);
  const rest = digitsOf(written.slice(at));
  const isGrouped = rest.length === 3 && (whole.includes(mark) || (mark === '.' && /^-?[1-9]\d{0,2}$/.test(whole)));
  return sign + digitsOf(whole) + (isGrouped ? '' : ',') + rest;
}

export function amountMask(options: Omit<AmountMask, 'mask'>): Mask {
  const { thousandsSeparator = ' ', decimalScale = 2, min = 0, max = Number.MAX_SAFE_INTEGER } = options;
  const { normalizeZeros = true, padFractionalZeros = false } = options;

  const cut = (content: string) => {
    const { sign, whole, mark, decimals } = partsOf(content);
    return sign + whole + mark + decimals.slice(0, decimalScale);
  };
  const pad = (content: string) => {
    const { sign, whole, decimals } = partsOf(content);
    return whole && padFractionalZeros && decimalScale > 0 ? `${sign}${whole},${decimals.padEnd(decimalScale, '0')}` : content;
  };
  const unmasked = (content: string) => (partsOf(content).whole ? String(toNumber(cut(content))) : '');
  const fromNumber = (value: number) => pad(Number.isFinite(value) ? String(Number(value.toFixed(decimalScale))).replace('.', ',') : '');

  /** A smaller amount is allowed even where it is still out of range. */
  const isOutOfRange = (value: number, previous: number) =>
    (value > max || value < Math.min(min, 0)) && Math.abs(value) >= Math.abs(previous);

  function accept(candidate: string, previous: string): string | undefined {
    if (!CONTENT.test(candidate)) return undefined;
    const { sign, whole, mark, decimals } = partsOf(candidate);
    if (mark === '.' && decimals.length === 3 && decimalScale < 3 && whole !== '0') return accept(sign + whole + decimals, previous);
    if (decimals.length > (mark === '.' ? Math.max(decimalScale, 2) : decimalScale)) return undefined;
    if (whole.length + decimals.length > MAX_DIGITS) return undefined;
    if (sign && min >= 0 && !previous.startsWith(sign)) return undefined;

    const content = sign + (whole.replace(/^0+(?=\d)/, '') || (mark && '0')) + mark + decimals;
    return isOutOfRange(Number(unmasked(content)), Number(unmasked(previous))) ? undefined : content;
  }

  return {
    read(value) {
      if (typeof value === 'number') return fromNumber(value);
      const content = typeof value === 'string' ? readWrittenAmount(value) : '';
      const { sign, whole, mark, decimals } = partsOf(content);
      if (decimals.length > decimalScale) return fromNumber(toNumber(content));
      return pad(sign + (whole.replace(/^0+(?=\d)/, '') || (mark && '0')) + mark + decimals);
    },
    display(content) {
      const { sign, whole, mark, decimals } = partsOf(content);
      const grouped = whole.replaceAll(/\B(?=(\d{3})+$)/g, thousandsSeparator);
      return sign + grouped + (mark && decimalScale > 0 ? `,${decimals.slice(0, decimalScale)}` : '');
    },
    unmasked,
    typed: (content) => (unmasked(content) === '' ? undefined : Number(unmasked(content))),
    strip: (shown) => shown.replaceAll(/[^\d,-]/g, ''),
    change(content, { before, removed, typed, after }) {
      // Without its mark an amount with decimals would grow a hundredfold.
      if (!typed && removed === ',' && after) return undefined;
      const added = typed.length > 1 ? cut(readWrittenAmount(typed)) : typed.replace(/[^\d.,-]/, '');
      return typed && !added ? undefined : accept(before + added + after, content);
    },
    settle(content) {
      const { sign, whole, decimals } = partsOf(cut(content));
      if (!whole) return '';
      if (min > 0 && toNumber(cut(content)) < min) return fromNumber(min);
      return pad(normalizeZeros && /^0*$/.test(decimals) ? sign + whole : `${sign}${whole},${decimals}`);
    },
  };
}
