export const focusedElement = (): Element | undefined => {
  const { activeElement, body } = document;
  return activeElement && activeElement !== body ? activeElement : undefined;
};

export const isFocusWithin = (view: unknown): boolean => view instanceof Element && view.contains(document.activeElement);

export const isTextBeingWritten = (): boolean => {
  const element = document.activeElement;
  return element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;
};
