import * as v from 'valibot';
import { outcome, read, readingBy } from './reading.ts';

const text = v.string();

/** Some ids come as numbers; the module knows them as texts. */
export const id = readingBy(text, ({ value }, config) => read(text, typeof value === 'number' ? String(value) : value, config));

/** An id that its service gets back as it came. */
export const rawId = v.union([v.string(), v.number()]);
export type RawId = v.InferOutput<typeof rawId>;

/** Some numbers come as texts. */
export const numeric = v.union([v.number(), v.pipe(v.string(), v.decimal(), v.transform(Number))]);

const number = v.number();

/**
 * Money. What can't be read is `NaN`, as is what is missing where it may not be: no text shows that as zero, no total hides it, and it is
 * never less than another amount.
 */
export const amount = readingBy(number, ({ value }, config) => {
  if (Number.isNaN(value)) return outcome(true, value); // left out where `NaN` stands for that
  const result = read(number, value, config);
  return result.typed ? result : outcome(true, Number.NaN, result.issues);
});

const DAY_LENGTH = 10;

/** Engines read other texts, too, each in its own way. */
const isDay = (text: string) => v.ISO_DATE_REGEX.test(text) && new Date(text).getUTCDate() === Number(text.slice(-2));
const TIME = /^(?:T(?:[01]\d|2[0-3]):[0-5]\d(?::[0-5]\d(?:\.\d+)?)?(?:Z|[+-]\d\d:?\d\d)?)?$/;
const isDate = (text: string) => isDay(text.slice(0, DAY_LENGTH)) && TIME.test(text.slice(DAY_LENGTH));

/** An ISO text by which pages sort, choose and write: what has none that can be read is left out. */
export const date: v.GenericSchema<string> = {
  ...v.custom<string>((value) => typeof value === 'string' && isDate(value)),
  expects: 'date',
};

type Values<Value extends string> = Readonly<Record<string, Value>>;

/** A value of an enumeration; one that this version doesn't know is left out. */
export const known = <Value extends string>(values: Values<Value>) => v.fallback(v.optional(v.enum(values)), undefined);

/** Values of an enumeration, without those that this version doesn't know. */
export const listOfKnown = <Value extends string>(values: Values<Value>) => {
  const all = new Set<unknown>(Object.values(values));
  const isKnown = (value: unknown): value is Value => all.has(value);
  return v.pipe(
    v.array(v.unknown()),
    v.transform((items) => items.filter(isKnown)),
  );
};
