import { clamp } from 'es-toolkit';
import type { AmountMask, Mask } from './types.ts';

/** An amount's content is its digits, with a comma before the decimals. */
const CONTENT = /^(-?)(\d*)(?:(,)(\d*))?$/;
/** An amount as it stands in a text: digits with single marks between them. */
const WRITTEN = /[-−]?\s?[.,]?\d+(?:[\s.,'’]\d+)*[.,]?/g;
/** Beyond this many digits a number isn't exact. */
const MAX_DIGITS = 15;

const toNumber = (content: string) => Number(content.replace(',', '.')) || 0;

function partsOf(content: string) {
  const [, sign = '', whole = '', mark = '', decimals = ''] = CONTENT.exec(content) ?? [];
  return { sign, whole, mark, decimals };
}

function withoutLeadingZeros(content: string): string {
  const { sign, whole, mark, decimals } = partsOf(content);
  return sign + (whole.replace(/^0+(?=\d)/, '') || (mark && '0')) + mark + decimals;
}

/** Reads an amount as people write it: "1.234,56", "1,234.56", "12.5" and "EUR 1 234" alike. A text with several is none. */
function readWrittenAmount(text: string): string {
  const [written = '', another] = text.match(WRITTEN) ?? [];
  if (another) return '';
  const sign = /^[-−]/.test(written) ? '-' : '';
  const figures = written.replaceAll(/[^\d.,]/g, '').replace(/([.,].*)[.,]$/, '$1');
  const at = Math.max(figures.lastIndexOf('.'), figures.lastIndexOf(','));
  if (at < 0) return sign + figures;

  const [whole, mark, rest] = [figures.slice(0, at), figures.charAt(at), figures.slice(at + 1)];
  const isGrouped = rest.length === 3 && (whole.includes(mark) || (mark === '.' && /^[1-9]\d{0,2}$/.test(whole)));
  return sign + whole.replaceAll(/\D/g, '') + (isGrouped ? '' : ',') + rest;
}

export function amountMask({
  thousandsSeparator = ' ',
  decimalScale = 2,
  min,
  max = Number.MAX_SAFE_INTEGER,
  normalizeZeros = true,
  padFractionalZeros = false,
}: Omit<AmountMask, 'mask'>): Mask {
  const lowestTyped = Math.min(min ?? 0, 0);

  const pad = (content: string) => {
    const { sign, whole, decimals } = partsOf(content);
    return whole && padFractionalZeros && decimalScale > 0 ? `${sign}${whole},${decimals.padEnd(decimalScale, '0')}` : content;
  };
  const fromNumber = (value: number) => pad(Number.isFinite(value) ? String(Number(value.toFixed(decimalScale))).replace('.', ',') : '');
  const unmasked = (content: string) => (partsOf(content).whole ? String(toNumber(content)) : '');

  /** A smaller amount is allowed even where it is still out of range. */
  const isOutOfRange = (value: number, previous: number) => (value > max || value < lowestTyped) && Math.abs(value) >= Math.abs(previous);

  function accept(candidate: string, previous: string): string | undefined {
    if (!CONTENT.test(candidate)) return undefined;
    const { sign, whole, decimals } = partsOf(candidate);
    if (decimals.length > decimalScale || whole.length + decimals.length > MAX_DIGITS) return undefined;
    if (sign && lowestTyped === 0 && !previous.startsWith(sign)) return undefined;
    return isOutOfRange(toNumber(candidate), toNumber(previous)) ? undefined : withoutLeadingZeros(candidate);
  }
  /** One key is a digit or a mark, whichever mark the keyboard has; more at once is an amount of its own. */
  function readTyped(typed: string): string {
    if (typed.length === 1) return typed.replace('.', ',').replace(/[^\d,-]/, '');
    const { sign, whole, mark, decimals } = partsOf(readWrittenAmount(typed));
    return sign + whole + (decimalScale > 0 ? mark + decimals.slice(0, decimalScale) : '');
  }

  return {
    read(value) {
      if (typeof value === 'number') return fromNumber(value);
      const content = typeof value === 'string' ? readWrittenAmount(value) : '';
      return partsOf(content).decimals.length > decimalScale ? fromNumber(toNumber(content)) : pad(withoutLeadingZeros(content));
    },
    display(content) {
      const { sign, whole, mark, decimals } = partsOf(content);
      const grouped = whole.replaceAll(/\B(?=(\d{3})+$)/g, thousandsSeparator);
      return sign + grouped + (decimalScale > 0 ? mark + decimals : '');
    },
    unmasked,
    typed: (content) => (unmasked(content) === '' ? undefined : toNumber(content)),
    strip: (shown) => shown.replaceAll(/[^\d,-]/g, ''),
    change(content, { before, removed, typed, after }) {
      // Without its mark an amount with decimals would grow a hundredfold.
      if (!typed && removed === ',' && after) return undefined;
      const added = readTyped(typed);
      return typed && !added ? undefined : accept(before + added + after, content);
    },
    settle(content) {
      const { sign, whole, decimals } = partsOf(content);
      if (!whole) return '';
      const value = toNumber(content);
      const allowed = clamp(value, min ?? -Infinity, max);
      if (allowed !== value) return fromNumber(allowed);
      return pad((normalizeZeros ? /^0*$/ : /^$/).test(decimals) ? sign + whole : content);
    },
  };
}
