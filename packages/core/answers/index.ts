export { createOperations, type Operation } from './createOperations.ts';
export { knownBy, listOf } from './listOf.ts';
export { readLateAnswer } from './readLateAnswer.ts';
export { record } from './record.ts';
export { ServiceClient } from './ServiceClient.ts';
export { tellLosses } from './tellLosses.ts';
export { amount, date, id, known, listOfKnown, numeric, type RawId, rawId } from './values.ts';
export { variantBy } from './variantBy.ts';
