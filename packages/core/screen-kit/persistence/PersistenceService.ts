import type { Persistor } from 'redux-persist';
import { errorText } from '#bridges/diagnostics.ts';

let kept: Persistor | undefined;

const service = {
  setPersistor: (persistor: Persistor): void => {
    kept = persistor;
  },
  /** Removes all that the store has persisted; nobody waits for it. */
  purge: (): void => {
    kept?.purge().then(
      () => console.log('Purged successfully.'),
      (error: unknown) => console.log('Error purging.', errorText(error)),
    );
  },
};

export const PersistenceService = { getInstance: () => service };
