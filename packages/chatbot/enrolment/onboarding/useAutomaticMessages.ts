import { useHandler } from '@component-factory/base';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

const PACE = 1200;

interface Options<Item> {
  messages: readonly Item[];
  /** How many come by themselves; without it all do. */
  initialCount?: number;
}

/** Brings messages one by one. Where it goes on after a stop, the first new one takes the place of the last. */
export const useAutomaticMessages = <Item>({ messages, initialCount = messages.length }: Options<Item>) => {
  const [shown, setShown] = useState<readonly number[]>([]);
  const next = useRef(0);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  const start = useHandler((count: number) => {
    clearInterval(timer.current);
    const limit = Math.min(count, messages.length);
    let isReplacing = next.current > 0;
    timer.current = setInterval(() => {
      if (next.current >= limit) {
        clearInterval(timer.current);
        return;
      }
      const position = next.current++;
      const kept = isReplacing ? -1 : undefined;
      isReplacing = false;
      setShown((positions) => [...positions.slice(0, kept), position]);
    }, PACE);
  });

  const begin = useEffectEvent(() => start(initialCount));
  useEffect(() => {
    begin();
    return () => clearInterval(timer.current);
  }, []);

  return { visibleMessages: shown.map((position) => ({ position, item: messages[position]! })), start };
};
