import { AudioContext, AudioManager } from 'react-native-audio-api';

/** Milliseconds after a sound should have ended: who plays it may never say so, as when a call takes the loudspeaker. */
const PATIENCE = 3000;

let player: AudioContext | undefined;

const getPlayer = () => {
  if (player) return player;
  AudioManager.disableSessionManagement(); // how sounds mix is the host's matter
  player = new AudioContext();
  return player;
};

const toBytes = (base64: string) => Uint8Array.from(atob(base64), (character) => character.charCodeAt(0)).buffer;

/** Plays an MP3 to its end, or until it is stopped. It stays in memory. */
export const playSound = async (base64: string, stop: AbortSignal): Promise<void> => {
  const context = getPlayer();
  const buffer = await context.decodeAudioData(toBytes(base64));
  if (stop.aborted) return;
  const sound = context.createBufferSource();
  sound.buffer = buffer;
  sound.connect(context.destination);
  let timer: ReturnType<typeof setTimeout> | undefined;
  try {
    await new Promise<void>((resolve, reject) => {
      const end = () => resolve();
      sound.onEnded = end;
      stop.addEventListener('abort', end);
      timer = setTimeout(end, buffer.duration * 1000 + PATIENCE);
      sound.start();
      context.resume().catch(reject);
    });
  } finally {
    clearTimeout(timer);
    sound.stop();
    await context.suspend();
  }
};
