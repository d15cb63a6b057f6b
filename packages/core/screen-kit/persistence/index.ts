export { PersistenceService } from './PersistenceService.ts';
