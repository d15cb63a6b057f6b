import type { TextInputChangeEvent } from 'react-native';
import type { InputChange } from './changeOf.ts';

export function changeOf(event: TextInputChangeEvent): InputChange {
  const [element, edit]: unknown[] = [event.target, event.nativeEvent];
  const isField = element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;
  const kind = edit instanceof InputEvent ? edit.inputType : '';
  return {
    caret: isField ? (element.selectionEnd ?? undefined) : undefined,
    isForwards: kind === 'deleteContentForward',
    isUndo: kind.startsWith('history'),
  };
}
