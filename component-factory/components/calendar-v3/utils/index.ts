export { assertSourceState, assertStateFnInjectionSource } from './assertions.ts';
export { compareStateFlags } from './compareStateFlags.ts';
export { createData } from './createData.ts';
export { extractUniqueMonths, isInRangeSelection, isTargetSelection } from './months.ts';
export { formatSelection, hasSelection, onChangeHelper } from './selectionTexts.ts';
