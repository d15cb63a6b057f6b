import { listOf } from '@vantor/core/answers';
import * as v from 'valibot';

// Most fields of a message may be missing.
export const text = v.optional(v.string());
export const number = v.optional(v.number());
export const flag = v.optional(v.boolean());
export const textOrNumber = v.optional(v.union([v.string(), v.number()]));
/** A missing list counts as empty. */
export const list = <const Item extends v.GenericSchema<unknown, unknown>>(item: Item) => v.optional(listOf(item), []);
