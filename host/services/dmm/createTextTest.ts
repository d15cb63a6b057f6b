import type { Entry } from './analyse.ts';
import { categoryName } from './categories.ts';
import type { Visit } from './visit.ts';

const plain = (value: string) => value.normalize('NFD').replaceAll(/\p{M}/gu, '').toLowerCase();

/** An amount with up to two decimals behind its last separator: 1.234,5 or 1234. */
const AMOUNT = /^[+-]?(\d[\d.,]*?)(?:[.,](\d{1,2}))?$/;

const readAmount = (words: string) => {
  const [, whole, decimals] = AMOUNT.exec(words.replace(/\s*(€|eur)$/, '')) ?? [];
  if (whole === undefined) return undefined;
  return { euros: Number(whole.replaceAll(/[.,]/g, '')), cents: decimals === undefined ? undefined : Number(decimals.padEnd(2, '0')) };
};

/** Whether a text that is searched for stands in a movement's description, category or tags, or tells its amount, with or without its cents. */
export const createTextTest = ({ customer, language }: Pick<Visit, 'customer' | 'language'>, searchText: string) => {
  const words = plain(searchText).trim();
  const amount = readAmount(words);
  const hasAmount = (cents: number) =>
    amount !== undefined && Math.floor(cents / 100) === amount.euros && (amount.cents === undefined || cents % 100 === amount.cents);
  return ({ description, categoryId, tagIds, cents }: Entry): boolean =>
    [description, categoryName(customer, categoryId, language), ...tagIds.map((id) => customer.tags.get(id) ?? '')].some((text) =>
      plain(text).includes(words),
    ) || hasAmount(Math.abs(cents));
};
