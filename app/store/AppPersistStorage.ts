import { NativeBridgePersistence } from '@vantor/core/bridges';
import type { Storage } from 'redux-persist';

const LONGEST_WAIT = 5000;

/** What the host answers in time; a host that stays silent has stored nothing. */
const inTime = (answer: Promise<string>): Promise<string> =>
  new Promise((resolve) => {
    const timer = setTimeout(() => resolve(''), LONGEST_WAIT);
    void answer
      .catch(() => '')
      .then((text) => {
        clearTimeout(timer);
        resolve(text);
      });
  });

/** The store's persistence rides on the host's durable texts. */
export const AppPersistStorage: Storage = {
  getItem: (key: string) => inTime(NativeBridgePersistence.load(key, false)),
  setItem: (key: string, value: string) => NativeBridgePersistence.save(key, value, false),
  removeItem: (key: string) => NativeBridgePersistence.delete(key, false),
};
