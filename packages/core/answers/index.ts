export { createOperations, type Operation } from './createOperations.ts';
export { knownBy, listOf } from './listOf.ts';
export { record } from './record.ts';
export { ServiceClient } from './ServiceClient.ts';
export { amount, id, known, listOfKnown } from './values.ts';
export { variantBy } from './variantBy.ts';
