import * as v from 'valibot';
import { outcome } from './issues.ts';

const text = v.string();

/** Some ids come as numbers; the module knows them as texts. */
export const id: v.StringSchema<undefined> = v._standardSchema({
  ...text,
  '~run': ({ value }, config) => text['~run']({ value: typeof value === 'number' ? String(value) : value }, config),
});

const number = v.number();

/** Money. What is there but can't be read is `NaN`: no text shows that as zero, no total hides it, and it is never less than another amount. */
export const amount: v.NumberSchema<undefined> = v._standardSchema({
  ...number,
  '~run'({ value }, config) {
    const result = number['~run']({ value }, config);
    return value === undefined || result.typed ? result : outcome(true, Number.NaN, result.issues);
  },
});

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
