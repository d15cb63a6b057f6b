import ReactNativeBlobUtil from 'react-native-blob-util';
import { errorText } from '#bridges/diagnostics.ts';

let lastStamp = 0;

/** The time now; two calls never get the same. */
const nextStamp = (): number => {
  lastStamp = Math.max(Date.now(), lastStamp + 1);
  return lastStamp;
};

/** Keeps a PNG picture, given as base64 text, in a file of its own, and answers its path. */
export const writeImageInCache = async (base64: string): Promise<string | undefined> => {
  if (!base64) return undefined;
  const { fs } = ReactNativeBlobUtil;
  const path = `${fs.dirs.CacheDir}/${nextStamp()}.png`;
  try {
    await fs.writeFile(path, base64, 'base64');
    return path;
  } catch (error) {
    console.error(`Error trying to write image base64 in cache (${path}) with error: `, errorText(error));
    throw error;
  }
};

/** The file's content as base64 text, empty when it can't be read. */
export const readImageInCache = async (path: string): Promise<string> => {
  if (!path) return '';
  try {
    return String(await ReactNativeBlobUtil.fs.readFile(path, 'base64'));
  } catch (error) {
    console.error(`Error trying to read image base64 in cache (${path}) with error: `, errorText(error));
    return '';
  }
};
