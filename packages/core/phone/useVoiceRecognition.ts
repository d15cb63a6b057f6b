import { useHandler } from '@component-factory/base';
import { noop } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type Heard, listenToSpeech, speechModule } from './speechModule.ts';

const SILENCE: Heard = { partialResult: '', result: '', volume: 0, isRecording: false };

/** Writes down what the customer says. Whoever leaves the screen isn't listened to any more. */
export const useVoiceRecognition = () => {
  const language = useTranslation().i18n.language;
  const [heard, setHeard] = useState(SILENCE);
  const update = (change: Partial<Heard>) => setHeard((before) => ({ ...before, ...change }));
  /** Ends the hearing of the recognition that was started last. */
  const leave = useRef<() => void>(undefined);

  const reset = useHandler(async () => {
    setHeard(SILENCE);
    if (!leave.current) return;
    leave.current();
    leave.current = undefined;
    await speechModule().cancel();
  });

  const start = useHandler(async () => {
    await reset();
    const own = listenToSpeech(update);
    leave.current = own;
    await speechModule().start(language === 'en' ? 'en-GB' : 'pt-PT');
    if (leave.current === own) update({ isRecording: true });
    else await speechModule().cancel(); // the customer was faster
  });

  const stop = useHandler(async () => {
    update({ isRecording: false, volume: 0 });
    if (leave.current) await speechModule().stop();
  });

  useEffect(() => () => void reset().catch(noop), [reset]);

  return { ...heard, start, stop, reset };
};
