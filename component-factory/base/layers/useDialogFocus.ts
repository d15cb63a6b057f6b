import { type RefObject, useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { ViewElement } from '#elements/View.tsx';
import { focusedElement, isTextBeingWritten } from './focusedElement';

/** Where the screen reader goes back to when a dialog is gone; a phone can't tell by itself. */
export type Dialog = { label?: string; opener?: RefObject<ViewElement | null> };

const focusOn = (element?: ViewElement | null) => element && AccessibilityInfo.sendAccessibilityEvent(element, 'focus');

/** A dialog takes the screen reader's focus and gives it back; a text that is being written keeps it. */
export const useDialogFocus = (ref: RefObject<ViewElement | null>, dialog?: Dialog): void => {
  const findOpener = useEffectEvent(() => dialog?.opener?.current ?? focusedElement());
  const isDialog = dialog !== undefined;
  useEffect(() => {
    if (!isDialog || isTextBeingWritten()) return undefined;
    const opener = findOpener();
    focusOn(ref.current);
    return () => void focusOn(opener);
  }, [isDialog, ref]);
};
