import { NativeBridgePersistence } from '@vantor/core/bridges';

/** Takes the place of the host's texts, until mocks are restored. */
export const playStorage = () => {
  const texts = new Map<string, string>();
  jest.spyOn(NativeBridgePersistence, 'load').mockImplementation(async (key) => texts.get(key) ?? '');
  jest.spyOn(NativeBridgePersistence, 'save').mockImplementation(async (key, text) => Boolean(texts.set(key, text)));
  return texts;
};
