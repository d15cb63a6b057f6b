export const focusedElement = (): Element | undefined => document.activeElement ?? undefined;

export const isTextBeingWritten = (): boolean => {
  const element = document.activeElement;
  return element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;
};
