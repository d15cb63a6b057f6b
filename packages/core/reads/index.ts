export { restartOn, until } from './interrupts.ts';
export { isOffline } from './network.ts';
export { isInBackground, listenForReturns } from './returns.ts';
export { createPersistentReader, readOrEndFlow, untilRead } from './untilRead.ts';
export { waitForService } from './waitForService.ts';
