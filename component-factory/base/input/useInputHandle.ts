import { type ComponentRef, type Ref, type RefObject, useImperativeHandle } from 'react';
import type { TextInput } from 'react-native';
import type { InputElementNative } from './types.ts';
import type { useInputText } from './useInputText.ts';

type Element = ComponentRef<typeof TextInput>;

export function useInputHandle(
  ref: Ref<InputElementNative> | undefined,
  element: RefObject<Element | null>,
  text: ReturnType<typeof useInputText>,
) {
  useImperativeHandle(ref, () => ({
    get element() {
      return element.current;
    },
    get isActive() {
      return element.current?.isFocused() ?? false;
    },
    maskHelpers: text.maskHelpers,
    getValue: text.getValue,
    updateValue: (next) => text.setValue(next, 'ref'),
    setNativeValue: (next) => text.setValue(next),
    clear: () => text.setValue('', 'ref'),
    select: (start, end = start) => text.select({ start, end }),
    focus: () => element.current?.focus(),
    blur: () => element.current?.blur(),
    scrollToEnd: () => undefined,
  }));
}
