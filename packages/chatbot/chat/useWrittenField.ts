import { useFieldInSight } from '@component-factory/components';
import { type ComponentRef, useRef, useState } from 'react';
import type { FocusEvent, LayoutChangeEvent, View } from 'react-native';

/** Below the field, for the button that confirms; less where the keyboard leaves little. */
const ROOM = 128;

/** Codes are typed into the conversation: keeps their fields above the keyboard. */
export const useWrittenField = (form: string | undefined, scrollBy: (distance: number) => void) => {
  const area = useRef<ComponentRef<typeof View>>(null);
  const height = useRef(0);
  const { look, onFocus } = useFieldInSight(area, (covered) => {
    const distance = covered + Math.min(ROOM, height.current / 3);
    if (distance > 0) scrollBy(distance);
  });
  /** The form whose field had the focus last: with another one, the field is gone. */
  const [begun, setBegun] = useState<string>();
  const [isFocused, setIsFocused] = useState(false);
  const hasBegun = begun !== undefined && begun === form;
  return {
    hasBegun,
    isWriting: hasBegun && isFocused,
    look,
    writing: {
      ref: area,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        height.current = nativeEvent.layout.height;
      },
      onFocus: (event: FocusEvent) => {
        setBegun(form);
        setIsFocused(true);
        onFocus(event);
      },
      onBlur: () => setIsFocused(false),
    },
  };
};
