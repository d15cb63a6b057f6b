export const focusedElement = (): Element | undefined => {
  const { activeElement, body } = document;
  return activeElement && activeElement !== body ? activeElement : undefined;
};

export const isFocusWithin = (view: unknown): boolean => view instanceof Element && view.contains(document.activeElement);

export const isTextBeingWritten = (): boolean => {
  const element = document.activeElement;
  return element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;
};

/** A browser forgets where the focus was on a page that another one covers. */
export const FORGETS_PAGES = true;
