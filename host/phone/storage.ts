const PREFIX = 'host:';

/** Lives as long as the page around the phone: the host's process. */
const process = window.parent as Window & { hostMemory?: Map<string, string> };
const memory = (process.hostMemory ??= new Map<string, string>());

/** The host's two stores of texts. */
export const storage = {
  save: async (key: string, value: string, memoryOnly: boolean) => {
    if (memoryOnly) memory.set(key, value);
    else localStorage.setItem(PREFIX + key, value);
    return true;
  },
  load: async (key: string, memoryOnly: boolean) => (memoryOnly ? memory.get(key) : localStorage.getItem(PREFIX + key)) ?? '',
  delete: async (key: string, memoryOnly: boolean) => {
    if (memoryOnly) memory.delete(key);
    else localStorage.removeItem(PREFIX + key);
    return true;
  },
};
