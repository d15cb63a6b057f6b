import type { CoreRootState } from '@vantor/core/state';
import type { NestraState } from './NestraState.ts';

/** The part of the application's state that the savings vaults read. */
export interface NestraRootState {
  appState: Pick<CoreRootState['appState'], 'user' | 'interface'> & { nestra: NestraState };
}
