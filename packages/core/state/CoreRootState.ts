import type { Store } from '@reduxjs/toolkit';
import type { InterfaceState } from './interface.ts';
import type { LogState } from './log.ts';
import type { UserState } from './user.ts';

/** The part of the application's state that the core reads. */
export interface CoreRootState {
  appState: { user: UserState; interface: InterfaceState; log: LogState };
}

/** The part that the services' clients read. */
export interface UserRootState {
  appState: { user: UserState };
}

/** The application's store, as the core uses it. */
export type CoreStore = Pick<Store<CoreRootState>, 'dispatch' | 'getState'>;
