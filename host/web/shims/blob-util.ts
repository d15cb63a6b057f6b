import { documentOf } from './webDocuments.ts';

type Encoding = 'utf8' | 'base64';

const files = new Map<string, Uint8Array<ArrayBuffer>>();

const toBytes = (text: string, encoding: Encoding) =>
  encoding === 'base64' ? Uint8Array.from(atob(text), (character) => character.charCodeAt(0)) : new TextEncoder().encode(text);

const toText = (bytes: Uint8Array, encoding: Encoding) =>
  encoding === 'base64' ? btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join('')) : new TextDecoder().decode(bytes);

const readBytes = (path: string) => {
  const bytes = files.get(path);
  if (!bytes) throw new Error(`There is no file ${path}`);
  return bytes;
};

/** The web answers with a few documents of its own. */
const download = async (_method: 'GET', address: string) => {
  const content = documentOf(address);
  const path = `/cache/${crypto.randomUUID()}`;
  files.set(path, toBytes(content ?? '<h1>Not found</h1>', content === undefined ? 'utf8' : 'base64'));
  return {
    info: () => ({ status: content === undefined ? 404 : 200 }),
    path: () => path,
    base64: async () => toText(readBytes(path), 'base64'),
  };
};

/** Files in the page's memory, in place of react-native-blob-util. */
export default {
  config: () => ({ fetch: download }),
  fs: {
    dirs: { CacheDir: '/cache', DocumentDir: '/documents' },
    exists: async (path: string) => files.has(path),
    readFile: async (path: string, encoding: Encoding = 'utf8') => toText(readBytes(path), encoding),
    writeFile: async (path: string, text: string, encoding: Encoding = 'utf8') => {
      files.set(path, toBytes(text, encoding));
    },
    unlink: async (path: string) => {
      for (const name of files.keys()) if (name === path || name.startsWith(`${path}/`)) files.delete(name);
    },
    ls: async (folder: string) => Array.from(files.keys(), (path) => path.split(`${folder}/`)[1]).filter(Boolean),
  },
};
