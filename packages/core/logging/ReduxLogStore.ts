import type { CoreStore } from '#state/CoreRootState.ts';
import { LogActions } from '#state/log.ts';
import type { LogEntry } from './LogEntry.ts';

/** Where entries wait until they are shipped. */
export class ReduxLogStore {
  readonly #store: CoreStore;

  constructor(store: CoreStore) {
    this.#store = store;
  }

  getLogs = (): readonly LogEntry[] => this.#store.getState().appState.log.logs;
  saveLog = (entry: LogEntry): void => void this.#store.dispatch(LogActions.addLog(entry));
  clearLogs = (): void => void this.#store.dispatch(LogActions.clearLogs());
  getLastShippingDate = (): number | undefined => this.#store.getState().appState.log.lastShippingDate;
  setLastShippingDate = (date: number): void => void this.#store.dispatch(LogActions.setLastShippingDate(date));
}
