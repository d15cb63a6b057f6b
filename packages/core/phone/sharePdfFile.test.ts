import { sharePdfFile } from './sharePdfFile.ts';

const mockFiles = new Set<string>();
const mockOpen = jest.fn();
jest.mock('react-native-blob-util', () => ({
  fs: {
    dirs: { CacheDir: '/cache' },
    writeFile: async (path: string) => void mockFiles.add(path),
    unlink: async (folder: string) => mockFiles.forEach((path) => path.startsWith(`${folder}/`) && mockFiles.delete(path)),
  },
}));
jest.mock('react-native-share', () => ({ open: async (options: object) => mockOpen(options) }));

test("a title can't leave the documents' folder", async () => {
  await sharePdfFile('../../Conta 1/2024', '');
  const path = '/cache/vantor-documents/..-..-Conta 1-2024.pdf';
  expect([...mockFiles]).toEqual([path]);
  expect(mockOpen).toHaveBeenCalledWith(expect.objectContaining({ title: '../../Conta 1/2024', url: `file://${path}` }));
});

test('another application can read a document until the next one is shared', async () => {
  await sharePdfFile('Janeiro', '');
  expect([...mockFiles]).toEqual(['/cache/vantor-documents/Janeiro.pdf']);
  await sharePdfFile('Fevereiro', '');
  expect([...mockFiles]).toEqual(['/cache/vantor-documents/Fevereiro.pdf']);
});

test('a share that failed reaches the caller', async () => {
  mockOpen.mockRejectedValueOnce(new Error('no application'));
  await expect(sharePdfFile('Conta', '')).rejects.toThrow('no application');
});
