import { type ComponentRef, type Ref, type RefObject, useImperativeHandle } from 'react';
import type { TextInput } from 'react-native';
import { useHandler } from '#tools/useHandler.ts';
import type { InputElementNative } from './types.ts';
import type { useInputText } from './useInputText.ts';

type Element = ComponentRef<typeof TextInput>;

/** Gives the reference one handle for the input's whole life. */
export function useInputHandle(
  ref: Ref<InputElementNative> | undefined,
  element: RefObject<Element | null>,
  text: ReturnType<typeof useInputText>,
) {
  const latest = useHandler(() => text);
  useImperativeHandle(
    ref,
    () => ({
      get element() {
        return element.current;
      },
      get isActive() {
        return element.current?.isFocused() ?? false;
      },
      get maskHelpers() {
        return latest().maskHelpers;
      },
      getValue: () => latest().getValue(),
      updateValue: (next) => latest().setValue(next, 'ref'),
      setNativeValue: (next) => latest().setValue(next),
      clear: () => latest().setValue('', 'ref'),
      select: (start, end = start) => latest().select({ start, end }),
      focus: () => element.current?.focus(),
      blur: () => element.current?.blur(),
      scrollToEnd: () => undefined,
    }),
    [element, latest],
  );
}
