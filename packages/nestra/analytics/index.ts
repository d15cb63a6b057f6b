export { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from './eventCreators.ts';
export * from './labels.ts';
export { nestraFirebaseActionEvents } from './nestraFirebaseActionEvents.ts';
export { nestraFirebaseScreenEvents } from './nestraFirebaseScreenEvents.ts';
