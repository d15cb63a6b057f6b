import { act, renderHook } from '@testing-library/react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { useImageVault } from './useImageVault.ts';

const mockPlatform = { os: 'android' };
jest.mock('@component-factory/base/platform', () => ({
  ...jest.requireActual<object>('@component-factory/base/platform'),
  Platform: { is: (os: string) => os === mockPlatform.os },
}));

const answers: Record<string, () => void> = {};
beforeEach(() => {
  mockPlatform.os = 'android';
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const readFile = (path: string) =>
    new Promise((resolve, reject) => {
      answers[path] = path.includes('lost') ? () => reject(new Error('no file')) : () => resolve(`content of ${path}`);
    });
  jest.replaceProperty(ReactNativeBlobUtil, 'fs', { readFile } as never);
});

const draw = (path: string) => renderHook((given: string) => useImageVault(given), { initialProps: path });

test.each([
  ['android', 'https://travel', 'https://travel'],
  ['android', '/kept.png', 'data:image/png;base64,content of /kept.png'],
  ['android', '/lost.png', ''],
  ['ios', '/kept.png', '/kept.png'],
])('on %s, %s is shown as "%s"', async (os, path, expected) => {
  mockPlatform.os = os;
  const { result } = await draw(path);
  await act(async () => answers[path]?.());
  expect(result.current).toMatchObject({ image: expected, isLoading: false });
});

test('a picture that is read late doesn’t take the place of the next one', async () => {
  const { result, rerender } = await draw('/slow.png');
  await rerender('https://next');
  await act(async () => answers['/slow.png']?.());
  expect(result.current.image).toBe('https://next');
});
