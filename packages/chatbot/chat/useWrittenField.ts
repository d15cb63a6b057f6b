import { useFieldInSight } from '@component-factory/components';
import { type ComponentRef, useRef, useState } from 'react';
import type { FocusEvent, LayoutChangeEvent, View } from 'react-native';

/** Below the field, for the button that confirms; less where the keyboard leaves little. */
const ROOM = 128;

/** Codes are typed into the conversation: keeps their fields above the keyboard. */
export const useWrittenField = (form: string | undefined, question: string | undefined, scrollBy: (distance: number) => void) => {
  const area = useRef<ComponentRef<typeof View>>(null);
  const height = useRef(0);
  const { look, onFocus } = useFieldInSight(area, (covered) => {
    const distance = covered + Math.min(ROOM, height.current / 3);
    if (distance > 0) scrollBy(distance);
  });
  /** The form whose field had the focus last, and the latest question then: with another form, the field is gone. */
  const [begun, setBegun] = useState<{ form?: string; question?: string }>({});
  const [isFocused, setIsFocused] = useState(false);
  const hasBegun = form !== undefined && begun.form === form;
  return {
    /** The customer has asked for nothing since they wrote there. */
    isAtField: hasBegun && begun.question === question,
    isWriting: hasBegun && isFocused,
    look,
    writing: {
      ref: area,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        height.current = nativeEvent.layout.height;
      },
      onFocus: (event: FocusEvent) => {
        setBegun({ form, question });
        setIsFocused(true);
        onFocus(event);
      },
      onBlur: () => setIsFocused(false),
    },
  };
};
