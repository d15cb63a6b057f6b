import { sharePdfFile } from './sharePdfFile.ts';

const mockWrite = jest.fn();
const mockUnlink = jest.fn();
const mockOpen = jest.fn();
jest.mock('react-native-blob-util', () => ({
  fs: {
    dirs: { CacheDir: '/cache' },
    writeFile: async (...file: string[]) => mockWrite(...file),
    unlink: async (path: string) => mockUnlink(path),
  },
}));
jest.mock('react-native-share', () => ({ open: async (options: object) => mockOpen(options) }));

test("a title can't leave the folder of temporary files", async () => {
  await sharePdfFile('../../Conta 1/2024', '');
  const path = '/cache/..-..-Conta 1-2024.pdf';
  expect(mockWrite).toHaveBeenCalledWith(path, '', 'base64');
  expect(mockOpen).toHaveBeenCalledWith(expect.objectContaining({ title: '../../Conta 1/2024', url: `file://${path}` }));
  expect(mockUnlink).toHaveBeenCalledWith(path);
});

test('a share that failed reaches the caller', async () => {
  mockOpen.mockRejectedValueOnce(new Error('no application'));
  await expect(sharePdfFile('Conta', '')).rejects.toThrow('no application');
});
