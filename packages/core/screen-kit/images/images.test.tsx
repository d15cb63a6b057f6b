import { Images } from '@component-factory/theme-aurelle/assets';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { NativeBridgeAccounts } from '#bridges/NativeBridgeAccounts.ts';
import {
  AccountImageHelper,
  getCardImage,
  ImageHelper,
  keepImagesInCache,
  type PicturedRecord,
  readImageInCache,
  writeImageInCache,
} from './index.ts';

const ofAccount = jest.spyOn(NativeBridgeAccounts, 'getAccountImageBySequenceAsync');
const ofCard = jest.spyOn(NativeBridgeAccounts, 'getCardImageAsync');
const warn = jest.spyOn(console, 'warn');

beforeEach(() => {
  ofAccount.mockReset().mockImplementation(async (sequence) => `picture${sequence}`);
  ofCard.mockReset().mockResolvedValue('');
  warn.mockReset();
});

test.each([
  [undefined, Images.CardMastercardFix],
  [{}, Images.CardMastercardFix],
  [{ groupIds: [] }, Images.ImgDisplay3],
  [{ groupIds: [2, 1] }, Images.ImgDisplay3],
  [{ groupIds: [2, 1009] }, Images.ImgDisplay1],
  [{ groupIds: [93] }, Images.ImgDisplay5],
  [{ groupIds: [90] }, Images.ImgDisplay3],
])('the default picture of %j', (record, picture) => {
  expect(ImageHelper.getDefaultImage(record)).toBe(picture);
});

test('accounts and cards get their pictures in their order, and nothing on the console names them', async () => {
  const card: PicturedRecord = { id: 2, fiid: 'F1', accountType: 'SECRET-TYPE', groupIds: [2] };
  const kept = { id: 3, image: 'own' };
  const pictured = await ImageHelper.addImagesToAccountsAndCards<PicturedRecord>([{ id: 1 }, { id: 'a', sequenceNumber: '7' }, card, kept]);
  expect(pictured.map(({ image }) => image)).toEqual([
    'data:image/png;base64,picture1',
    'data:image/png;base64,picture7',
    Images.ImgDisplay2,
    'own',
  ]);
  expect(warn).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(warn.mock.calls)).not.toMatch(/SECRET|F1/);
});

test('an account is asked for once, and a failing host leaves the default picture', async () => {
  const fed = await AccountImageHelper.feedAccountWithImage({ id: 4, groupIds: [3] });
  expect(AccountImageHelper.getImage(fed)).toBe('data:image/png;base64,picture4');
  expect(await AccountImageHelper.feedAccountWithImage(fed)).toBe(fed);
  ofAccount.mockRejectedValue(new Error('no host'));
  const [failed] = await AccountImageHelper.feedAccountsWithImages([{ id: 5, groupIds: [3] }]);
  expect(AccountImageHelper.getImage(failed)).toBe(Images.ImgDisplay6);
});

test('a card without a picture and a failing host have pictures of their own', async () => {
  expect(await getCardImage('F1', 'T')).toBe(Images.CardVisaClassic);
  ofCard.mockRejectedValue(new Error('no host'));
  expect(await getCardImage('F1', 'T')).toBe(Images.CardMastercardFix);
  expect(JSON.stringify(warn.mock.calls)).not.toContain('F1');
});

test('each picture has a file of its own, until it is kept no more', async () => {
  const files = new Map<string, unknown>();
  const fs = {
    dirs: { CacheDir: '/tmp' },
    writeFile: async (path: string, content: unknown) => void files.set(path, content),
    readFile: async (path: string) => files.get(path) ?? Promise.reject(new Error('no file')),
    unlink: async (path: string) => void files.delete(path),
    ls: async () => Array.from(files.keys(), (path) => path.split('/').at(-1)),
  };
  jest.replaceProperty(ReactNativeBlobUtil, 'fs', fs as never);
  jest.spyOn(Date, 'now').mockReturnValue(1000);
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const paths = await Promise.all([writeImageInCache('one'), writeImageInCache('two')]);
  expect(paths).toEqual(['/tmp/vantor-pictures/1000.png', '/tmp/vantor-pictures/1001.png']);
  await keepImagesInCache(['/tmp/vantor-pictures/1001.png']);
  expect(await readImageInCache('/tmp/vantor-pictures/1001.png')).toBe('two');
  expect(await readImageInCache('/tmp/vantor-pictures/1000.png')).toBe('');
  expect(await writeImageInCache('')).toBeUndefined();
});
