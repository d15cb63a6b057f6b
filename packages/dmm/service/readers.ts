import { isRecord } from '@vantor/core/utilities';
import { omit } from 'es-toolkit';

/** Checks one field of an answer and answers it typed; throws when it is of another kind. */
export type Reader<Value> = (value: unknown, name: string) => Value;

const reader =
  <Value>(kind: string, isValue: (value: unknown) => value is Value): Reader<Value> =>
  (value, name) => {
    if (isValue(value)) return value;
    throw new TypeError(`"${name}" of the service's answer is no ${kind}`);
  };

export const text = reader('text', (value) => typeof value === 'string');
export const number = reader('number', (value) => typeof value === 'number');
const anyList = reader('list', (value): value is unknown[] => Array.isArray(value));
const anyRecord = reader('record', isRecord);

/** Some ids come as numbers; the module knows them as texts. */
export const id: Reader<string> = (value, name) => (typeof value === 'number' ? String(value) : text(value, name));

/** A field without a value may be missing or null. */
export const optional =
  <Value>(read: Reader<Value>): Reader<Value | undefined> =>
  (value, name) =>
    value === undefined || value === null ? undefined : read(value, name);

export const list =
  <Item>(read: Reader<Item>): Reader<Item[]> =>
  (value, name) =>
    anyList(value, name).map((item) => read(item, name));

export const isOneOf = <Value extends string>(values: Readonly<Record<string, Value>>) => {
  const known = new Set<unknown>(Object.values(values));
  return (value: unknown): value is Value => known.has(value);
};

export const oneOf = <Value extends string>(values: Readonly<Record<string, Value>>): Reader<Value> =>
  reader('known value', isOneOf(values));

/** Values of an enumeration; those that this version doesn't know are left out. */
export const listOfKnown = <Value extends string>(values: Readonly<Record<string, Value>>): Reader<Value[]> => {
  const isKnown = isOneOf(values);
  return (value, name) => anyList(value, name).filter(isKnown);
};

/**
 * The fields named here are those that the module can't do without; the others are taken as they came. A record is copied only when a
 * field changes: answers hold tens of thousands.
 */
export const record = <Fields extends object>(readers: { [Name in keyof Fields]?: Reader<Fields[Name]> }): Reader<Fields> => {
  const entries = Object.entries<Reader<unknown> | undefined>(readers);
  return (value, name) => {
    const source = anyRecord(value, name);
    let fields = source;
    for (const [field, read] of entries) {
      const result = read?.(source[field], field);
      if (result === source[field]) continue;
      fields = result === undefined ? omit(fields, [field]) : { ...fields, [field]: result };
    }
    return fields as Fields;
  };
};

/** A record under keys of the service's own. */
export const recordOf =
  <Item>(read: Reader<Item>): Reader<Record<string, Item>> =>
  (value, name) =>
    Object.fromEntries(Object.entries(anyRecord(value, name)).map(([key, item]) => [key, read(item, key)]));

/** Nearly every answer carries its content under `payload`. */
export const payloadOf = <Payload>(payload: Reader<Payload>) => record<{ payload: Payload }>({ payload });
