// The forms alone: they need neither a phone nor a service.
export { knownBy, listOf } from '../listOf.ts';
export { record } from '../record.ts';
export { amount, date, id, known, listOfKnown, rawId } from '../values.ts';
export { variantBy } from '../variantBy.ts';
