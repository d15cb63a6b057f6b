import { useKeyboardListener } from '@vantor/core/screen-kit/hooks';
import type { ChatInputHandle } from '@vantor/core/widgets/chat';
import { type RefObject, useEffect, useState } from 'react';
import { useInputContext } from './useInputContext.ts';

/** Milliseconds until the field that opens has its room and takes the keyboard. */
const OPENING = 1000;
const NO_CONTEXT = {};
const WITHOUT_KEYBOARD = {};

/** Whether the text field shows: always, except that during a question it comes and goes with the keyboard. */
export const useFieldOpening = (field: RefObject<ChatInputHandle | null>, isBusy: boolean) => {
  const { isContextMode, keyboardSettings } = useInputContext();
  const [isShown, setIsShown] = useState(!isContextMode);
  const [isOpening, setIsOpening] = useState(false);
  const [context, setContext] = useState<object>();

  // Each answer brings settings of its own, so that the next question opens the field again.
  const current = keyboardSettings ?? (isContextMode ? WITHOUT_KEYBOARD : NO_CONTEXT);
  if (context !== current) {
    const opens = keyboardSettings?.open === true && !isBusy;
    setContext(current);
    setIsShown(opens || !isContextMode);
    setIsOpening(opens);
  }

  useEffect(() => {
    if (!isOpening) return undefined;
    const timer = setTimeout(() => {
      field.current?.focus();
      setIsOpening(false);
    }, OPENING);
    return () => clearTimeout(timer);
  }, [isOpening, field]);

  useEffect(() => {
    if (isShown) return;
    field.current?.clear();
    field.current?.blur();
  }, [isShown, field]);

  useKeyboardListener({
    keyboardDidHide: () => {
      if (isContextMode && !isOpening) setIsShown(false);
    },
  });

  const open = () => {
    setIsShown(true);
    setIsOpening(true);
  };
  return { isShown, open };
};
