import { NativeBridgePersistence } from '@vantor/core/bridges';
import type { Storage } from 'redux-persist';

/** The store's persistence rides on the host's durable texts. */
export const AppPersistStorage: Storage = {
  getItem: (key: string) => NativeBridgePersistence.load(key, false),
  setItem: (key: string, value: string) => NativeBridgePersistence.save(key, value, false),
  removeItem: (key: string) => NativeBridgePersistence.delete(key, false),
};
