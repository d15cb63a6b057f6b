import ReactNativeBlobUtil from 'react-native-blob-util';
import { parseWebAddress } from '#screen-kit/browser/webAddress.ts';

/** Fetches a document as base64 text. Whether it is one shows when it is drawn. */
export const downloadDocument = async (address: string): Promise<string> => {
  if (!parseWebAddress(address)) throw new TypeError('No address of the web');
  const answer = await ReactNativeBlobUtil.config({ fileCache: true }).fetch('GET', address);
  try {
    const { status } = answer.info();
    if (status < 200 || status >= 300) throw new Error(`No document came: status ${status}`);
    return (await answer.base64()) as string;
  } finally {
    await ReactNativeBlobUtil.fs.unlink(answer.path()).catch(() => undefined); // the cache goes anyway, sooner or later
  }
};
