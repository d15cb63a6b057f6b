import type { CoreRootState } from '@vantor/core/state';
import type { DMMState } from './DMMState.ts';

/** The part of the application's state that the finance manager reads. */
export interface DmmRootState {
  appState: Pick<CoreRootState['appState'], 'user' | 'interface'> & { dmm: DMMState };
}
