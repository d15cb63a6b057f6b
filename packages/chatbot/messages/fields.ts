import { id, listOf, numeric } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';

// Most fields of a message may be missing, and one that can't be read counts as missing. Some numbers come as texts, and some texts as numbers.
export const text = given(id);
export const number = given(numeric);
export const flag = given(v.boolean());
export const textOrNumber = given(v.union([v.string(), v.number()]));
/** As it came, for `readAmount`: what is neither number nor text becomes a text that can't be read. */
export const money = v.optional(v.union([v.number(), v.pipe(v.unknown(), v.transform(String))]));
/** A missing list counts as empty. */
export const list = <const Item extends v.GenericSchema<unknown, unknown>>(item: Item) => v.optional(listOf(item), []);
