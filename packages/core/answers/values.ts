import * as v from 'valibot';

const text = v.string();

/** Some ids come as numbers; the module knows them as texts. */
export const id: v.StringSchema<undefined> = v._standardSchema({
  ...text,
  '~run': ({ value }, config) => text['~run']({ value: typeof value === 'number' ? String(value) : value }, config),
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
