import type { TextInputChangeEvent } from 'react-native';
import type { InputChange } from './changeOf.ts';

export function changeOf(event: TextInputChangeEvent): InputChange {
  const [element, edit]: unknown[] = [event.target, event.nativeEvent];
  const isField = element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;
  return {
    caret: isField ? (element.selectionEnd ?? undefined) : undefined,
    isUndo: edit instanceof InputEvent && edit.inputType.startsWith('history'),
  };
}
