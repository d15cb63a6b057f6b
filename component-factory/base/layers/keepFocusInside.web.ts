const elevationOf = (layer: Element) => Number(getComputedStyle(layer).zIndex);

/** The tab key goes round in a dialog, or on to what was opened above it, but not to the page that it covers. */
export const keepFocusInside = (view: unknown): (() => void) | undefined => {
  if (!(view instanceof HTMLElement)) return undefined;
  const bringBack = () => {
    const layers = Array.from(view.parentElement?.children ?? []);
    const focused = layers.find((layer) => layer.contains(document.activeElement));
    if (!focused || !(elevationOf(focused) >= elevationOf(view))) view.focus();
  };
  const onKeyDown = ({ key }: KeyboardEvent) => {
    if (key !== 'Tab') return;
    document.addEventListener('focusin', bringBack, { once: true });
    // The key moves the focus at once or not at all; from the page's last element it goes nowhere.
    setTimeout(() => {
      document.removeEventListener('focusin', bringBack);
      if (document.activeElement === document.body) view.focus();
    });
  };
  view.addEventListener('keydown', onKeyDown);
  return () => view.removeEventListener('keydown', onKeyDown);
};
