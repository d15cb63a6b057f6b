import type { SpeechModule } from '@vantor/core/phone';
import { DeviceEventEmitter } from 'react-native';
import { report } from './report.ts';

const SENTENCES = { pt: 'Quanto gastei em restaurantes este mês?', en: 'How much did I spend in restaurants this month?' };
const WORD = 300;
const PAUSE = 3;
const LOUDEST = 14;

let speaking: ReturnType<typeof setInterval> | undefined;
let heard = '';

const tellResult = () => DeviceEventEmitter.emit('SpeechResult', { text: heard });
const finish = () => {
  clearInterval(speaking);
  report('Listening ended');
};

/** Somebody who says one sentence, word by word, and then listens. */
const speak = (words: readonly string[]) => {
  let count = 0;
  heard = '';
  speaking = setInterval(() => {
    count += 1;
    heard = words.slice(0, count).join(' ');
    if (count <= words.length) DeviceEventEmitter.emit('SpeechPartialResult', { text: heard });
    if (count === words.length + PAUSE) tellResult();
    DeviceEventEmitter.emit('SpeechVolume', { value: count <= words.length ? Math.random() * LOUDEST : 0 });
  }, WORD);
};

/** The phone's speech recognition. */
export const speech: SpeechModule = {
  start: async (locale) => {
    report('Listening', locale);
    speak((locale.startsWith('en') ? SENTENCES.en : SENTENCES.pt).split(' '));
  },
  stop: async () => {
    finish();
    tellResult();
  },
  cancel: async () => finish(),
  addListener: () => undefined,
  removeListeners: () => undefined,
};
