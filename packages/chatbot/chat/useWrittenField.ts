import { useFieldInSight } from '@component-factory/components';
import { type ComponentRef, useRef, useState } from 'react';
import type { FocusEvent, LayoutChangeEvent, View } from 'react-native';

/** Below the field, for the button that confirms; less where the keyboard leaves little. */
const ROOM = 128;

/** Codes are typed into the conversation: keeps their fields above the keyboard. */
export const useWrittenField = (newest: string | undefined, scrollBy: (distance: number) => void) => {
  const area = useRef<ComponentRef<typeof View>>(null);
  const height = useRef(0);
  const { look, onFocus } = useFieldInSight(area, (covered) => {
    const distance = covered + Math.min(ROOM, height.current / 3);
    if (distance > 0) scrollBy(distance);
  });
  /** The newest message when the field got the focus: with another one, the field is gone. */
  const [written, setWritten] = useState<string>();
  return {
    isWriting: written !== undefined && written === newest,
    look,
    writing: {
      ref: area,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        height.current = nativeEvent.layout.height;
      },
      onFocus: (event: FocusEvent) => {
        setWritten(newest);
        onFocus(event);
      },
      onBlur: () => setWritten(undefined),
    },
  };
};
