/** On a phone, a screen under another keeps its layout. A browser takes the layout away, and the screen is not to hear of it. */
window.ResizeObserver = class extends ResizeObserver {
  constructor(tell: ResizeObserverCallback) {
    super((entries, observer) => {
      const laidOut = entries.filter(({ target }) => target.checkVisibility());
      if (laidOut.length > 0) tell(laidOut, observer);
    });
  }
};
