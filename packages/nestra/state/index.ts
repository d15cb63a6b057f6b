export type { NestraRootState } from './NestraRootState.ts';
export { NestraActions, NestraReducer } from './nestraSlice.ts';
export {
  type CustomImages,
  type CustomVaultsPlanInfo,
  type InitialInformation,
  type NestraInitialContext,
  nestraInitialState,
  type NestraState,
} from './NestraState.ts';
export * from './selectors.ts';
export { storedNestraFields } from './storedNestraFields.ts';
