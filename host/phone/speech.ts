import type { SpeechModule } from '@vantor/core/phone';
import { DeviceEventEmitter } from 'react-native';
import { report } from './report.ts';

const SENTENCES = {
  pt: ['Quanto gastei em restaurantes este mês?', 'E em transportes?'],
  en: ['How much did I spend in restaurants this month?', 'And on transport?'],
};
const WORD = 300;
const LOUDEST = 14;

type Moment = { word?: string; isCertain?: boolean };
/** The recogniser is certain of a sentence once the speaker draws breath. */
const BREATH: readonly Moment[] = [{}, {}, { isCertain: true }, {}, {}];
const toMoments = (sentence: string): Moment[] => [...sentence.split(' ').map((word) => ({ word })), ...BREATH];

let speaking: ReturnType<typeof setInterval> | undefined;
let heard = '';

const tellResult = () => DeviceEventEmitter.emit('SpeechResult', { text: heard });
const finish = () => {
  clearInterval(speaking);
  report('Listening ended');
};

/** Somebody who says a sentence, word by word, thinks of another one, and then listens. */
const speak = (sentences: readonly string[]) => {
  const moments = sentences.flatMap(toMoments);
  heard = '';
  speaking = setInterval(() => {
    const { word, isCertain } = moments.shift() ?? {};
    if (word) {
      heard = `${heard} ${word}`.trim();
      DeviceEventEmitter.emit('SpeechPartialResult', { text: heard });
    }
    if (isCertain) tellResult();
    DeviceEventEmitter.emit('SpeechVolume', { value: word ? Math.random() * LOUDEST : 0 });
  }, WORD);
};

/** The phone's speech recognition. */
export const speech: SpeechModule = {
  start: async (locale) => {
    report('Listening', locale);
    speak(locale.startsWith('en') ? SENTENCES.en : SENTENCES.pt);
  },
  stop: async () => {
    finish();
    tellResult();
  },
  cancel: async () => finish(),
  addListener: () => undefined,
  removeListeners: () => undefined,
};
