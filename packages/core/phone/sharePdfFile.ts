import ReactNativeBlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';

/** A title may hold what a path or an address would read as its own. */
const toFileName = (title: string) => title.replace(/[\\/:*?"<>|%#\p{Cc}]+/gu, '-').slice(0, 100) || 'document';

/** Lends a document, given as base64 text, to another application. Ends when the customer has closed the share sheet. */
export const sharePdfFile = async (title: string, content: string): Promise<void> => {
  const { fs } = ReactNativeBlobUtil;
  const filename = toFileName(title);
  const path = `${fs.dirs.CacheDir}/${filename}.pdf`;
  await fs.writeFile(path, content, 'base64');
  await Share.open({ title, filename, url: `file://${path}`, type: 'data:application/pdf', subject: title, failOnCancel: false });
  await fs.unlink(path);
};
