import { type CSSProperties, useEffect, useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { keyboardHeight, moveKeyboard, subscribeToKeyboard } from '../web/shims/keyboard.ts';
import { keepInSight, releasePage } from './inputMode.ts';

const HEIGHT = 290;
const ROWS = ['qwertyuiop', 'asdfghjkl', 'zxcvbnm'];

const BOARD: CSSProperties = {
  position: 'fixed',
  insetInline: 0,
  bottom: 0,
  zIndex: 20_000,
  height: HEIGHT,
  boxSizing: 'border-box',
  padding: '8px 4px',
  background: '#d1d5db',
  color: '#111827',
  font: '20px system-ui',
  transition: 'translate 250ms, visibility 250ms',
};
const AWAY: CSSProperties = { translate: '0 100%', visibility: 'hidden' };
const ROW: CSSProperties = { display: 'flex', justifyContent: 'center', gap: 5, marginTop: 9 };
const KEY: CSSProperties = { width: '8.6%', padding: '9px 0', borderRadius: 6, background: '#fff', textAlign: 'center' };
const DONE: CSSProperties = { font: '600 15px system-ui', marginLeft: 'auto', padding: '4px 12px', border: 0, background: 'none' };

const takesText = (target: EventTarget | null): target is HTMLElement =>
  target instanceof HTMLTextAreaElement || (target instanceof HTMLInputElement && !target.readOnly);

/** On a phone, a press on a button leaves the input its focus, and the button its place. */
const keepFocus = (event: MouseEvent) => {
  const { target } = event;
  if (keyboardHeight() === 0 || takesText(target) || !(target instanceof Element)) return;
  if (target.closest('[role="button"], [tabindex="0"]')) event.preventDefault();
};

const followFocus = () => {
  const appear = ({ target }: FocusEvent) => {
    if (!takesText(target)) return;
    moveKeyboard(HEIGHT);
    keepInSight(target, HEIGHT);
  };
  const leave = ({ relatedTarget }: FocusEvent) => {
    if (takesText(relatedTarget)) return;
    moveKeyboard(0);
    releasePage();
  };
  document.addEventListener('focusin', appear);
  document.addEventListener('focusout', leave);
  document.addEventListener('mousedown', keepFocus);
  return () => {
    document.removeEventListener('focusin', appear);
    document.removeEventListener('focusout', leave);
    document.removeEventListener('mousedown', keepFocus);
  };
};

/** The phone's keyboard, which comes with the focus of an input. One types on the computer's. */
export const ScreenKeyboard = () => {
  const isOpen = useSyncExternalStore(subscribeToKeyboard, keyboardHeight) > 0;
  useEffect(followFocus, []);
  return (
    <section
      aria-label="Keyboard"
      style={{ ...BOARD, ...(isOpen ? null : AWAY) }}
      onMouseDown={(event) => event.preventDefault()} // the input keeps the focus
    >
      <div style={{ display: 'flex' }}>
        <button type="button" style={DONE} onClick={() => Keyboard.dismiss()}>
          Done
        </button>
      </div>
      {ROWS.map((row) => (
        <div key={row} style={ROW} aria-hidden>
          {Array.from(row, (letter) => (
            <span key={letter} style={KEY}>
              {letter}
            </span>
          ))}
        </div>
      ))}
      <div style={ROW} aria-hidden>
        <span style={{ ...KEY, width: '50%' }}>&nbsp;</span>
      </div>
    </section>
  );
};
