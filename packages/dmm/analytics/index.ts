export { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from './eventCreators.ts';
