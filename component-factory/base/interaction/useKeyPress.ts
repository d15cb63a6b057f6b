import { useState } from 'react';
import { DocumentUtil } from './DocumentUtil.ts';
import { useEventListener } from './useEventListener.ts';

const KEYS = {
  escape: 'Escape',
  enter: 'Enter',
  tab: 'Tab',
  space: ' ',
  arrowDown: 'ArrowDown',
  arrowLeft: 'ArrowLeft',
  arrowRight: 'ArrowRight',
  arrowUp: 'ArrowUp',
} as const;
type KeyName = keyof typeof KEYS;
/** One of the names above, or the value that a key event carries. */
export type TargetKey = KeyName | (string & {});
export type KeyModifiers = { meta: boolean; ctrl: boolean; shift: boolean; alt: boolean };

type KeyPressOptions = {
  targetElement?: EventTarget | null;
  targetKey: TargetKey | readonly TargetKey[];
  condition?: boolean;
  preventDefault?: boolean;
  event?: 'keydown' | 'keyup';
  /** Given the key's value; for a list of keys, the name under which the list holds it. */
  callback: (key: string, modifiers: KeyModifiers) => void;
};

const valueOf = (key: TargetKey): string => (Object.hasOwn(KEYS, key) ? KEYS[key as KeyName] : key);
const nameOf = (value: string): string => Object.entries(KEYS).find(([, key]) => key === value)?.[0] ?? value;

/** Hears a key on the page, or on the element that is handed to the setter it returns. */
export const useKeyPress = ({
  targetElement,
  targetKey,
  condition = false,
  preventDefault = false,
  event = 'keydown',
  callback,
}: KeyPressOptions): ((element: EventTarget | null) => void) => {
  const [element, setElement] = useState<EventTarget | null>(null);
  const listener = (pressed: KeyboardEvent) => {
    const { key, metaKey, ctrlKey, shiftKey, altKey } = pressed;
    const isList = typeof targetKey !== 'string';
    if (!(isList ? targetKey : [targetKey]).some((target) => valueOf(target) === key)) return;
    if (preventDefault) pressed.preventDefault();
    callback(isList ? nameOf(key) : key, { meta: metaKey, ctrl: ctrlKey, shift: shiftKey, alt: altKey });
  };
  const target = element ?? targetElement ?? DocumentUtil.getDocument();
  useEventListener<KeyboardEvent>({ target, event, condition: condition || element !== null, listener });
  return setElement;
};
