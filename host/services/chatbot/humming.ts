import { plain } from './plain.ts';

const bits = (value: number, length: number) => value.toString(2).padStart(length, '0');

/** MPEG 1, layer III, one channel, 32 kHz, 32 kbit/s. */
const HEADER = bits(0xff_fb_18_c0, 32);
const FRAME_BITS = 144 * 8;
const GAIN = 196;

/** Two equal halves with one line of the spectrum, or none. */
const frame = (pitch: number) => {
  const line = pitch > 0 ? `${'1'.repeat(pitch)}010` : '';
  const half = `${bits(line.length, 12)}${bits(line ? pitch + 1 : 0, 9)}${bits(GAIN, 8)}00000${bits(1, 5).repeat(3)}${bits(0, 10)}`;
  return `${HEADER}${bits(0, 18)}${half}${half}${line}${line}`.padEnd(FRAME_BITS, '0');
};

const VOWELS = ' uoaei';

/** Hums a text's vowels in place of a voice. The answer is an MP3 in base64. */
export const humming = (text: string): string => {
  const frames = Array.from(plain(text), (letter) => frame(letter === ' ' ? 0 : VOWELS.indexOf(letter) + 2).repeat(2)).join('');
  return btoa(frames.replaceAll(/.{8}/g, (byte) => String.fromCharCode(Number.parseInt(byte, 2))));
};
