import { attemptAsync } from 'es-toolkit';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { errorText } from '#bridges/diagnostics.ts';

/** The pictures' own, among the temporary files of the host's application. */
const folder = () => `${ReactNativeBlobUtil.fs.dirs.CacheDir}/vantor-pictures`;

let lastStamp = 0;

/** The time now; two calls never get the same. */
const nextStamp = (): number => {
  lastStamp = Math.max(Date.now(), lastStamp + 1);
  return lastStamp;
};

/** Keeps a PNG picture, given as base64 text, in a file of its own, and answers its path. */
export const writeImageInCache = async (base64: string): Promise<string | undefined> => {
  if (!base64) return undefined;
  const path = `${folder()}/${nextStamp()}.png`;
  try {
    await ReactNativeBlobUtil.fs.writeFile(path, base64, 'base64');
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

/** The system may have deleted them before. */
export const deleteImagesInCache = async (paths: readonly string[]): Promise<void> => {
  await Promise.all(paths.map((path) => attemptAsync(() => ReactNativeBlobUtil.fs.unlink(path))));
};

/** Deletes every picture but these. */
export const keepImagesInCache = async (kept: readonly string[]): Promise<void> => {
  const [, names] = await attemptAsync(() => ReactNativeBlobUtil.fs.ls(folder()));
  const paths = names?.map((name) => `${folder()}/${name}`) ?? [];
  await deleteImagesInCache(paths.filter((path) => !kept.includes(path)));
};
