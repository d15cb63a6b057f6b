import { clamp } from 'es-toolkit';
import { readAmount } from '#amounts/index.ts';
import type { AvailableLanguages } from '#texts/AvailableLanguages.ts';
import type { AmountMask, Mask } from './types.ts';

/** An amount's content is what was typed: its decimals follow a comma or a point, and points may part its thousands. */
const CONTENT = /^(-?)([1-9]\d{0,2}(?:\.\d{3})+|\d*)(?:([.,])(\d*))?$/;
/** Beyond this many digits a number isn't exact. */
const MAX_DIGITS = 15;
/** Digits behind a point that may yet turn out to part thousands. */
const UNDECIDED = 2;

function partsOf(content: string) {
  const [, sign = '', whole = '', mark = '', decimals = ''] = CONTENT.exec(content) ?? [];
  return { sign, whole: whole.replaceAll('.', ''), mark, decimals, isGrouped: whole.includes('.') && !mark };
}

function toNumber(content: string) {
  const { sign, whole, decimals } = partsOf(content);
  return Number(`${sign}${whole}.${decimals}`) || 0;
}

function withoutLeadingZeros(content: string): string {
  const { sign, whole, mark } = partsOf(content);
  const digits = content.slice(sign.length).replace(/^0+(?=\d)/, '');
  return sign + (mark && !whole ? '0' : '') + digits;
}

const readWrittenAmount = (text: string, language?: AvailableLanguages) => (readAmount(text, language) ?? '').replace('.', ',');

export function amountMask(
  {
    thousandsSeparator = ' ',
    decimalScale = 2,
    min,
    max = Number.MAX_SAFE_INTEGER,
    normalizeZeros = true,
    padFractionalZeros = false,
  }: Omit<AmountMask, 'mask'>,
  language?: AvailableLanguages,
): Mask {
  const lowestTyped = Math.min(min ?? 0, 0);

  /** The content without what the field can't show. */
  const plain = (content: string) => {
    const { sign, whole, mark, decimals } = partsOf(content);
    return sign + whole + (mark && decimalScale > 0 ? `,${decimals.slice(0, decimalScale)}` : '');
  };
  const pad = (content: string) => {
    const { sign, whole, decimals } = partsOf(content);
    return whole && padFractionalZeros && decimalScale > 0 ? `${sign}${whole},${decimals.padEnd(decimalScale, '0')}` : content;
  };
  const fromNumber = (value: number) => pad(Number.isFinite(value) ? String(Number(value.toFixed(decimalScale))).replace('.', ',') : '');
  const unmasked = (content: string) => (partsOf(content).whole ? String(toNumber(plain(content))) : '');

  /** A smaller amount is allowed even where it is still out of range. */
  const isOutOfRange = (value: number, previous: number) => (value > max || value < lowestTyped) && Math.abs(value) >= Math.abs(previous);

  function accept(candidate: string, previous: string): string | undefined {
    if (!CONTENT.test(candidate)) return undefined;
    const { sign, whole, mark, decimals } = partsOf(candidate);
    const room = mark === '.' ? Math.max(decimalScale, UNDECIDED) : decimalScale;
    if (decimals.length > room || whole.length + decimals.length > MAX_DIGITS) return undefined;
    if (sign && lowestTyped === 0 && !previous.startsWith(sign)) return undefined;
    return isOutOfRange(toNumber(candidate), toNumber(previous)) ? undefined : withoutLeadingZeros(candidate);
  }
  /** One key is a digit or a mark; more at once is an amount of its own. */
  const readTyped = (typed: string) => (typed.length === 1 ? typed.replace(/[^\d.,-]/, '') : plain(readWrittenAmount(typed, language)));

  return {
    read(value) {
      if (typeof value === 'number') return fromNumber(value);
      const content = typeof value === 'string' ? readWrittenAmount(value) : '';
      return partsOf(content).decimals.length > decimalScale ? fromNumber(toNumber(content)) : pad(withoutLeadingZeros(content));
    },
    display(content) {
      const { sign, whole, mark, decimals } = partsOf(plain(content));
      return sign + whole.replaceAll(/\B(?=(\d{3})+$)/g, thousandsSeparator) + mark + decimals;
    },
    unmasked,
    typed: (content) => (unmasked(content) === '' ? undefined : toNumber(plain(content))),
    strip: (shown) => shown.replaceAll(/[^\d,-]/g, ''),
    change(content, { before, removed, typed, after }) {
      // Without its mark an amount with decimals would grow a hundredfold.
      if (!typed && removed === ',' && after) return undefined;
      // Digits that can be seen don't become cents that can't.
      if (/^[.,]$/.test(typed) && after && decimalScale === 0) return undefined;
      // Without its last digit, what became thousands has decimals again, where they can be seen.
      if (!typed && !after && removed.length === 1 && decimalScale >= UNDECIDED) return accept(content.slice(0, -1), content);

      const { mark, isGrouped } = partsOf(content);
      const added = readTyped(typed);
      if (typed && !added) return undefined;
      const head = isGrouped && /^\d/.test(added) ? before.replaceAll('.', '') : before;
      const candidate = [head, after].map((piece) => (mark === '.' ? piece.replace(',', mark) : piece)).join(added);
      // Who corrects a cent doesn't mean thousands.
      if (mark === '.' && after && partsOf(candidate).isGrouped) return undefined;
      const changed = accept(candidate, content);
      // An amount that is too large as thousands ends where it does without points.
      return changed ?? (partsOf(candidate).isGrouped ? accept(content.replaceAll('.', ''), content) : undefined);
    },
    settle(content) {
      const { sign, whole, decimals } = partsOf(plain(content));
      if (!whole) return '';
      const value = toNumber(plain(content));
      const allowed = clamp(value, min ?? -Infinity, max);
      if (allowed !== value) return fromNumber(allowed);
      return pad((normalizeZeros ? /^0*$/ : /^$/).test(decimals) ? sign + whole : plain(content));
    },
  };
}
