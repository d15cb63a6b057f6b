import { getUTCDate, isDateBeforeToday, isSameDate } from './calendarDays.ts';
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

test.each([
  ['2024-07-01T00:00:00.0000000Z', '2024-07-01T23:30:00.0000000Z', true],
  ['2024-07-01T00:00:00.0000000Z', 'Mon Jul 01 2024', true],
  ['2024-07-01T00:00:00', new Date(2024, 6, 1, 23), true],
  ['2024-07-01', '2024-07-02', false],
  ['', '', false],
])('%s and %s are the same day: %s', (one, other, isSame) => {
  expect(isSameDate(one, other)).toBe(isSame);
});

test('today is not before today, at any hour', () => {
  const today = new Date();
  const at = (day: number, hour: number) => new Date(today.getFullYear(), today.getMonth(), day, hour);
  expect([at(today.getDate(), 0), at(today.getDate(), 23), at(today.getDate() - 1, 23)].map(isDateBeforeToday)).toEqual([
    false,
    false,
    true,
  ]);
  expect(getUTCDate(new Date(2024, 0, 5, 23)).toISOString()).toBe('2024-01-05T00:00:00.000Z');
});

describe('sharePdfFile', () => {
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
});
