import type { TextInputChangeEvent } from 'react-native';

export const caretOf = ({ target }: TextInputChangeEvent): number | undefined => {
  const element: unknown = target;
  return element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement ? (element.selectionEnd ?? undefined) : undefined;
};
