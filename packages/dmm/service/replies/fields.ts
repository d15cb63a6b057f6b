import { id } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';

// What a record does without when it can't be read.
export const text = given(v.string());
export const number = given(v.number());
export const flag = given(v.boolean());
export const otherId = given(id);

/** A text that is shown beside others. */
export const label = given(v.string(), '');
