import { createActionEventSenders, createScreenEventSenders } from '@vantor/core/analytics';
import { nestraFirebaseActionEvents } from './nestraFirebaseActionEvents.ts';
import { nestraFirebaseScreenEvents } from './nestraFirebaseScreenEvents.ts';

/** Tell the analytics service which page the customer sees. */
export const NestraFirebaseScreenEventsCreators = createScreenEventSenders(nestraFirebaseScreenEvents);

/** Tell the analytics service what the customer did, and with what choice. */
export const NestraFirebaseActionEventsCreators = createActionEventSenders(nestraFirebaseActionEvents, nestraFirebaseScreenEvents);
