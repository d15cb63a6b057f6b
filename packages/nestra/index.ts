export { NestraSagas } from './effects/NestraSagas.ts';
export { ErrorBoundaryModalNestra } from './errors/ErrorBoundaryModalNestra.tsx';
export { NestraPaths } from './routes/NestraPaths.ts';
export { nestraOperationKeys } from './service/nestraOperationKeys.ts';
export { nestraOperations } from './service/nestraOperations.ts';
export { NestraService } from './service/NestraService.ts';
export { NestraReducer } from './state/nestraSlice.ts';
export { storedNestraFields } from './state/storedNestraFields.ts';
