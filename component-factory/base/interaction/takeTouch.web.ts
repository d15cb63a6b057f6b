/** A browser takes the end of every touch for a click, which comes at once. */
export const takeTouch = (): void => {
  'worklet';
  const drop = (event: Event) => event.stopPropagation();
  window.addEventListener('click', drop, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', drop, { capture: true }));
};
