export { type ActionEvent, actionsOf } from './actionsOf.ts';
export { createActionEventSenders, createScreenEventSenders, type SendAction, type SendScreen } from './createEventSenders.ts';
