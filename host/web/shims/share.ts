import files from './blob-util.ts';

type Options = { title?: string; message?: string; filename?: string; url?: string };

const addButton = (dialog: HTMLDialogElement, text: string, onPress: () => unknown) =>
  Object.assign(dialog.appendChild(document.createElement('button')), { textContent: text }).addEventListener('click', onPress);

const save = async (path: string, name: string) => {
  const href = `data:application/pdf;base64,${await files.fs.readFile(path, 'base64')}`;
  Object.assign(document.createElement('a'), { href, download: `${name}.pdf` }).click();
};

/** A share sheet of the browser's own, in place of react-native-share: it shows a text or a link, or offers to save a file. */
export default {
  open: ({ title = '', message = '', filename = title, url = '' }: Options) =>
    new Promise<{ success: boolean; message: string }>((resolve) => {
      const dialog = document.createElement('dialog');
      dialog.setAttribute('aria-label', title);
      dialog.appendChild(document.createElement('h3')).textContent = title;
      let success = false;
      if (!url.startsWith('file:')) dialog.appendChild(document.createElement('p')).textContent = `${message} ${url}`.trim();
      else
        addButton(dialog, 'Save', async () => {
          await save(url.replace('file://', ''), filename);
          success = true;
          dialog.close();
        });
      addButton(dialog, 'Close', () => dialog.close());
      dialog.addEventListener('close', () => {
        dialog.remove();
        resolve({ success, message: success ? 'saved' : 'dismissed' });
      });
      document.body.appendChild(dialog).showModal();
    }),
};
