import { attemptAsync } from 'es-toolkit';
import ReactNativeBlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';

/** The documents' own, among the temporary files of the host's application. */
const folder = () => `${ReactNativeBlobUtil.fs.dirs.CacheDir}/vantor-documents`;

/** A title may hold what a path or an address would read as its own. */
const toFileName = (title: string) => title.replace(/[\\/:*?"<>|%#\p{Cc}]+/gu, '-').slice(0, 100) || 'document';

/** Another application may read a document long after the share sheet has closed: it stays until the next one, or the next launch. */
export const deleteSharedDocuments = async (): Promise<void> => {
  await attemptAsync(() => ReactNativeBlobUtil.fs.unlink(folder()));
};

/** Lends a document, given as base64 text, to another application. Ends when the customer has closed the share sheet. */
export const sharePdfFile = async (title: string, content: string): Promise<void> => {
  const filename = toFileName(title);
  const path = `${folder()}/${filename}.pdf`;
  await deleteSharedDocuments();
  await ReactNativeBlobUtil.fs.writeFile(path, content, 'base64');
  await Share.open({ title, filename, url: `file://${path}`, type: 'application/pdf', subject: title, failOnCancel: false });
};
