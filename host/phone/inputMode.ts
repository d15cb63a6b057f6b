import type { InputMode } from '@vantor/core/bridges';

const MARGIN = 24;
let mode: InputMode = 'adjustResize';
let lift = 0;
let frame = 0;

export const setInputMode = (next: InputMode): void => {
  mode = next;
};

const liftPage = (height: number) => {
  lift = height;
  document.getElementById('root')?.style.setProperty('translate', height > 0 ? `0 ${-height}px` : null);
};

export const releasePage = (): void => {
  cancelAnimationFrame(frame);
  liftPage(0);
};

/** Under "adjustPan" a phone lifts the whole page as far as it takes for the input in use to stand above the keyboard. */
export const keepInSight = (input: HTMLElement, keyboard: number): void => {
  cancelAnimationFrame(frame);
  if (mode !== 'adjustPan') return;
  const covered = input.getBoundingClientRect().bottom + lift + MARGIN - (window.innerHeight - keyboard);
  liftPage(Math.max(0, covered));
  frame = requestAnimationFrame(() => keepInSight(input, keyboard)); // what the input stands on may move, too
};
