import * as v from 'valibot';
import { isRecord } from '#utilities/isRecord.ts';
import { record } from './record.ts';

type Forms = Readonly<Record<string, v.ObjectEntries>>;
type Variant<Field extends string, All extends Forms> = {
  [Form in keyof All]: v.InferOutput<v.ObjectSchema<All[Form], undefined>> & Record<Field, Form>;
}[keyof All];

/** A record whose other fields depend on what one of them says. */
export const variantBy = <const Field extends string, const All extends Forms>(
  field: Field,
  forms: All,
): v.GenericSchema<unknown, Variant<Field, All>> => {
  const schemas = new Map<unknown, v.GenericSchema<unknown, unknown>>(
    Object.entries(forms).map(([form, entries]) => [form, record(entries)]),
  );
  const unknownForm = record({ [field]: v.picklist(Object.keys(forms)) });
  return v.lazy((value) => (isRecord(value) && schemas.get(value[field])) || unknownForm) as v.GenericSchema<unknown, Variant<Field, All>>;
};
