import { useEffect, useEffectEvent, useState } from 'react';

const TICK = 100;
const PATIENCE = 3000;

interface AutoSendOptions {
  isOn: boolean;
  /** What was heard so far; new words start the time anew. */
  heard: string;
  /** The last sentence is certain. */
  isReady: boolean;
  send: () => void;
}

/** Sends what a customer said who says no more. Answers how much of the time until then is over, in per cent. */
export const useAutoSend = ({ isOn, heard, isReady, send }: AutoSendOptions): number => {
  const [silence, setSilence] = useState({ heard, time: 0 });
  const time = silence.heard === heard ? silence.time : 0;

  useEffect(() => {
    if (!isOn || !heard) return undefined;
    const start = Date.now();
    const ticking = setInterval(() => setSilence({ heard, time: Math.min(Date.now() - start, PATIENCE) }), TICK);
    return () => clearInterval(ticking);
  }, [isOn, heard]);

  const isDue = isOn && isReady && time === PATIENCE;
  const sendNow = useEffectEvent(send);
  useEffect(() => {
    if (isDue) sendNow();
  }, [isDue]);
  return (100 * time) / PATIENCE;
};
