import { NativeEventEmitter, NativeModules } from 'react-native';
import * as v from 'valibot';

/** The phone's speech recognition, under the name "RNSpeechRecognition". */
export interface SpeechModule {
  /** Listens on through pauses, until it is told to end. Fails without a recogniser or the customer's permission. */
  start: (locale: string) => Promise<void>;
  /** Ends with what was heard so far as the result. */
  stop: () => Promise<void>;
  /** Ends, and drops what was heard. */
  cancel: () => Promise<void>;
  addListener: (eventName: string) => void;
  removeListeners: (count: number) => void;
}

export type Heard = {
  /** All that was said so far; the last words may still change. */
  partialResult: string;
  /** All that was said up to the last pause. */
  result: string;
  /** 0 or less in silence, 12 and more for a loud voice. */
  volume: number;
  isRecording: boolean;
};

const said = v.fallback(v.object({ text: v.string() }), { text: '' });
const loudness = v.fallback(v.object({ value: v.number() }), { value: 0 });

const EVENTS: Readonly<Record<string, (event: unknown) => Partial<Heard>>> = {
  SpeechPartialResult: (event) => ({ partialResult: v.parse(said, event).text }),
  SpeechResult: (event) => ({ result: v.parse(said, event).text }),
  SpeechVolume: (event) => ({ volume: v.parse(loudness, event).value }),
  /** It ended by itself, as when a call comes in. */
  SpeechEnd: () => ({ isRecording: false, volume: 0 }),
};

export const speechModule = (): SpeechModule => {
  const { RNSpeechRecognition } = NativeModules as { RNSpeechRecognition?: SpeechModule };
  if (!RNSpeechRecognition) throw new Error('This phone recognises no speech');
  return RNSpeechRecognition;
};

/** Hears what the phone recognises; the answer ends that. */
export const listenToSpeech = (onChange: (change: Partial<Heard>) => void): (() => void) => {
  const emitter = new NativeEventEmitter(speechModule());
  const subscriptions = Object.entries(EVENTS).map(([name, read]) => emitter.addListener(name, (event: unknown) => onChange(read(event))));
  return () => subscriptions.forEach((subscription) => subscription.remove());
};
