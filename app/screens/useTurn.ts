import { useEffect, useState, useSyncExternalStore } from 'react';

/** One that the host has opened, and the customers who have seen it. */
interface OpenScreen {
  seenBy: Set<string | undefined>;
}

/** The lowest first. */
let screens: readonly OpenScreen[] = [];
/** The one whose flow is open, until that has closed. */
let speaker: OpenScreen | undefined;
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const tell = () => listeners.forEach((listener) => listener());

const open = (screen: OpenScreen) => {
  screens = [...screens, screen];
  tell();
  return () => {
    screens = screens.filter((other) => other !== screen);
    tell();
  };
};

const speak = (screen: OpenScreen, alias?: string) => {
  speaker = screen;
  return () => {
    speaker = undefined;
    screen.seenBy.add(alias);
    tell();
  };
};

const hasTurn = (screen: OpenScreen) => screens.at(-1) === screen && (speaker ?? screen) === screen;

/** Whether the screen that speaks was opened above another one, which still waits for news of its own. */
export const isAboveAnother = (): boolean => screens.length > 1 && speaker?.seenBy.size === 0;

/**
 * Whether this screen of the module's shows its flow to the customer, for the first time or again. The flows share services, timers and
 * stored texts, so one speaks at a time: the uppermost, as soon as the one before it has closed its flow.
 */
export const useTurn = (alias?: string): 'first' | 'again' | undefined => {
  const [screen] = useState<OpenScreen>(() => ({ seenBy: new Set() }));
  const turn = useSyncExternalStore(subscribe, () => {
    if (!hasTurn(screen)) return undefined;
    return screen.seenBy.has(alias) ? 'again' : 'first';
  });
  useEffect(() => open(screen), [screen]);
  useEffect(() => (turn ? speak(screen, alias) : undefined), [screen, turn, alias]);
  return turn;
};
