/*
 * Feeds the reducer one action at a time and compares the whole next state, above all which of the
 * old properties survive.
 */
import { toastReducer } from './toastReducer.ts';
import type { ToastState } from './types.ts';

const shown: ToastState = { visibility: 'visible', props: { title: 'Old', description: 'Kept' } };
const hidden: ToastState = { ...shown, visibility: 'hidden' };
const props = { title: 'New' };

// Each row gives the action, the state before and the state after. "Kept" survives hiding and a
// mere change of visibility, but not `show` or `updateProps`, which replace the properties.
// Without a payload `updateVisibility` hides.
test.each<[Parameters<typeof toastReducer>[1], ToastState, ToastState]>([
  [{ type: 'show', payload: { props } }, hidden, { visibility: 'visible', props }],
  [{ type: 'hide', payload: { props } }, shown, { visibility: 'hidden', props: { title: 'New', description: 'Kept' } }],
  [{ type: 'updateProps', payload: { props } }, hidden, { visibility: 'hidden', props }],
  [{ type: 'updateVisibility', payload: { visibility: 'visible' } }, hidden, shown],
  [{ type: 'updateVisibility' }, shown, hidden],
])('%j', (action, before, after) => {
  expect(toastReducer(before, action)).toEqual(after);
});
