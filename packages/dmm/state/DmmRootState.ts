import type { CoreRootState } from '@vantor/core/state';
import type { ShownState } from './expected.ts';

/** The part of the application's state that the finance manager reads. */
export interface DmmRootState {
  appState: Pick<CoreRootState['appState'], 'user' | 'interface'> & { dmm: ShownState };
}
