import { Environment } from '#config/Environment.ts';
import { errorText } from './diagnostics.ts';
import { NativeModulePersistence } from './hostModules.ts';
import { inTime } from './inTime.ts';

const tell = (doing: 'saving' | 'loading', key: string, memoryOnly: boolean, error: unknown) => {
  console.log(`[ReactNativeBridgePersistence]: Error ${doing} key(memoryOnly: ${memoryOnly}): ${key}`);
  console.error(errorText(error));
};

/** The host's text store. In debug mode it is left alone, so that each launch starts afresh. */
export const NativeBridgePersistence = {
  save: async (key: string, value: string, memoryOnly: boolean): Promise<boolean> => {
    if (Environment.RN_DEBUG) return true;
    if (!key || !NativeModulePersistence) return false;
    try {
      return (await inTime(NativeModulePersistence.save(key, value, memoryOnly))) ?? false;
    } catch (error) {
      tell('saving', key, memoryOnly, error);
      return false;
    }
  },

  /** The stored text; anything else that the host answers counts as nothing stored. */
  load: async (key: string, memoryOnly: boolean): Promise<string> => {
    if (Environment.RN_DEBUG || !NativeModulePersistence) return '';
    try {
      const stored: unknown = await inTime(NativeModulePersistence.load(key, memoryOnly));
      return typeof stored === 'string' ? stored : '';
    } catch (error) {
      tell('loading', key, memoryOnly, error);
      return '';
    }
  },

  delete: async (key: string, memoryOnly: boolean): Promise<boolean> => {
    if (Environment.RN_DEBUG) return true;
    return (await inTime(NativeModulePersistence?.delete(key, memoryOnly))) ?? false;
  },
};
