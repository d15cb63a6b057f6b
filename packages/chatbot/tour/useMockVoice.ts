import { useEffect, useState } from 'react';

const BEAT = 100;
const DURATION = 5000;

/** The volume of somebody who speaks for a while. */
export const useMockVoice = (isSpeaking: boolean): number => {
  const [isHeard] = useState(isSpeaking);
  const [volume, setVolume] = useState(0);
  useEffect(() => {
    if (!isHeard) return undefined;
    const beat = setInterval(() => setVolume((80 * Math.random() + 30) / 100), BEAT);
    const end = setTimeout(() => clearInterval(beat), DURATION);
    return () => {
      clearInterval(beat);
      clearTimeout(end);
    };
  }, [isHeard]);
  return volume;
};
