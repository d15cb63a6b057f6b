export { isOffline } from './network.ts';
export { createPersistentReader, untilRead } from './untilRead.ts';
export { waitForService } from './waitForService.ts';
