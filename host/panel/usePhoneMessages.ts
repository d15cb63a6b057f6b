import { useEffect, useEffectEvent } from 'react';
import type { PhoneMessage } from '../phone/report.ts';

export const usePhoneMessages = (listener: (message: PhoneMessage) => void): void => {
  const hear = useEffectEvent(({ origin, data }: MessageEvent<PhoneMessage | null>) => {
    if (origin === location.origin && data) listener(data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent<PhoneMessage | null>) => hear(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);
};
