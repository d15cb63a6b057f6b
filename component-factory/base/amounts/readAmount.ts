import type { AvailableLanguages } from '#texts/AvailableLanguages.ts';

/** An amount as it stands in a text: digits with single marks between them, perhaps in groups of three. */
export const WRITTEN_AMOUNT = /(?:(?<![\d.,])[.,])?(?:\d{1,3}(?:\s\d{3}(?!\d))+|\d+)(?:[.,'’]\d+)*/g;
const MINUS = /[-−]\s?(?:(?:€|eur)\s?)?$/i;

const GROUPED = /^[1-9]\d{0,2}(?:(?:\.\d{3})+|(?:,\d{3})+)$/;
const WITH_DECIMALS = /^(\d*|[1-9]\d{0,2}(?:(?:\.\d{3})+(?=,)|(?:,\d{3})+(?=\.)))[.,](\d+)$/;

/** The marks that part thousands where a single one has three digits behind it. The app itself writes "1.234" in every language. */
const THOUSANDS: Readonly<Record<AvailableLanguages, string>> = { pt: '.', en: '.,' };
/** Services write no amount with three decimals. */
const THOUSANDS_OF_SERVICES = '.,';

const digitsOf = (text: string) => text.replaceAll(/\D/g, '');

const toPlainNumber = (figures: string, thousands: string): string | undefined => {
  const [mark, another] = figures.match(/[.,]/g) ?? [];
  if (!mark) return figures;
  if (GROUPED.test(figures)) return another || thousands.includes(mark) ? digitsOf(figures) : undefined;
  const [, whole = '', decimals] = WITH_DECIMALS.exec(figures) ?? [];
  return decimals && `${digitsOf(whole)}.${decimals}`;
};

/**
 * The amount in a text as a plain number with all its digits, such as "-1234.50" or ".5". Nothing where there is none, where there are
 * several, and where it can be read in two ways. A text without a language comes from a service.
 */
export const readAmount = (text: string, language?: AvailableLanguages): string | undefined => {
  const [amount, another] = text.matchAll(WRITTEN_AMOUNT);
  if (!amount || another) return undefined;
  const number = toPlainNumber(amount[0].replaceAll(/[\s'’]/g, ''), language ? THOUSANDS[language] : THOUSANDS_OF_SERVICES);
  return number && (MINUS.test(text.slice(0, amount.index)) ? `-${number}` : number);
};
