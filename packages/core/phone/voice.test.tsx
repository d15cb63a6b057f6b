import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { useGetVolumePercentage, useVoiceRecognition } from './index.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ i18n: { language: 'pt' } }) }));

const phone = { start: jest.fn(), stop: jest.fn(), cancel: jest.fn(), addListener: jest.fn(), removeListeners: jest.fn() };
beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(NativeModules, { RNSpeechRecognition: phone });
});

const hear = (name: string, event: object) => act(async () => DeviceEventEmitter.emit(name, event));

test('what is said is written down until it is forgotten', async () => {
  const { result } = await renderHook(useVoiceRecognition);
  await act(() => result.current.start());
  await hear('SpeechPartialResult', { text: 'Quanto' });
  await hear('SpeechVolume', { value: 6 });
  expect(result.current).toMatchObject({ partialResult: 'Quanto', result: '', volume: 6, isRecording: true });
  await act(() => result.current.stop());
  await hear('SpeechResult', { text: 'Quanto gastei?' });
  expect(result.current).toMatchObject({ result: 'Quanto gastei?', isRecording: false });
  await act(() => result.current.reset());
  await hear('SpeechPartialResult', { text: 'late' });
  expect(result.current).toMatchObject({ partialResult: '', result: '' });
});

test('a customer who leaves while the phone gets ready is not listened to', async () => {
  let getReady = () => undefined as void;
  phone.start.mockReturnValueOnce(new Promise<void>((resolve) => (getReady = resolve)));
  const { result, unmount } = await renderHook(useVoiceRecognition);
  await act(async () => void result.current.start());
  await unmount();
  phone.cancel.mockClear();
  await act(async () => getReady());
  expect(phone.cancel).toHaveBeenCalledTimes(1);
});

test('a phone without speech recognition says so, and lets the customer leave', async () => {
  Object.assign(NativeModules, { RNSpeechRecognition: undefined });
  const { result } = await renderHook(useVoiceRecognition);
  await expect(act(() => result.current.start())).rejects.toThrow('This phone recognises no speech');
  await act(() => result.current.reset());
  expect(result.current.isRecording).toBe(false);
});

test.each([
  [0, 0.1, 0.1],
  [-2, 0.1, 0.1],
  [3, 0.1, 2.5],
  [30, 0.1, 10],
  [0, undefined, 0],
])('a volume of %d with at least %s stands %d high', (volume, minVolumePercentage, height) => {
  expect(useGetVolumePercentage(volume, { minVolumePercentage })).toBe(height);
});
