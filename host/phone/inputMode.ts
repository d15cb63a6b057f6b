import type { InputMode } from '@vantor/core/bridges';

const MARGIN = 24;
let mode: InputMode = 'adjustResize';
let lift = 0;

export const setInputMode = (next: InputMode): void => {
  mode = next;
};

/** Under "adjustPan" a phone lifts the whole page until the input in use stands above the keyboard. */
export const liftPage = (input?: HTMLElement, keyboard = 0): void => {
  const covered = input ? input.getBoundingClientRect().bottom + lift + MARGIN - (window.innerHeight - keyboard) : 0;
  lift = mode === 'adjustPan' ? Math.max(0, covered) : 0;
  document.getElementById('root')?.style.setProperty('translate', lift > 0 ? `0 ${-lift}px` : null);
};
