import { createActionEventSenders, createScreenEventSenders } from '@vantor/core/analytics';
import { dmmFirebaseActionEvents } from './dmmFirebaseActionEvents.ts';
import { dmmFirebaseScreenEvents } from './dmmFirebaseScreenEvents.ts';

export const DmmFirebaseActionEventsCreators = createActionEventSenders(dmmFirebaseActionEvents, dmmFirebaseScreenEvents);
export const DmmFirebaseScreenEventsCreators = createScreenEventSenders(dmmFirebaseScreenEvents);
