import { playSound } from './playSound.ts';

const mockSound = { onEnded: undefined as (() => void) | undefined, connect: jest.fn(), start: jest.fn(), stop: jest.fn() };
jest.mock('react-native-audio-api', () => ({
  AudioManager: { disableSessionManagement: () => undefined },
  AudioContext: class {
    createBufferSource = () => mockSound;
    decodeAudioData = async () => ({ duration: 2 });
    resume = async () => undefined;
    suspend = async () => undefined;
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

const play = async () => {
  const turn = new AbortController();
  const ended = jest.fn();
  void playSound(btoa('ID3'), turn.signal).then(ended);
  await jest.advanceTimersByTimeAsync(0);
  return { turn, ended };
};

test.each<[string, (turn: AbortController) => unknown]>([
  ['it ends', () => mockSound.onEnded?.()],
  ['it is stopped', (turn) => turn.abort()],
  ['its time is long over', () => jest.advanceTimersByTimeAsync(6000)],
])('a sound is over when %s', async (_, finish) => {
  const { turn, ended } = await play();
  expect(mockSound.start).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(1900);
  expect(ended).not.toHaveBeenCalled();
  await finish(turn);
  await jest.advanceTimersByTimeAsync(0);
  expect([ended.mock.calls.length, mockSound.stop.mock.calls.length]).toEqual([1, 1]);
});
