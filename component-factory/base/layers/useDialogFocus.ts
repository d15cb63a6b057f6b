import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { BoxHandle } from '#box/BoxHandle.ts';
import type { ViewElement } from '#elements/View.tsx';
import { focusedElement, isTextBeingWritten } from './focusedElement';
import { keepFocusInside } from './keepFocusInside';

export type Dialog = {
  label?: string;
  /** Where the screen reader goes back to when the dialog is gone; a phone can't tell by itself. */
  opener?: RefObject<ViewElement | BoxHandle | null>;
  /** Opened beside a text that is being written, it leaves the focus there and is no dialog. */
  givesWayToWriting?: boolean;
};

const focusOn = (target?: ViewElement | BoxHandle | null) => {
  const element = target && 'getAnimatableRef' in target ? target.getAnimatableRef() : target;
  if (element) AccessibilityInfo.sendAccessibilityEvent(element, 'focus');
};

/** A dialog takes the screen reader's focus and gives it back. Tells whether the layer is one. */
export const useDialogFocus = (ref: RefObject<ViewElement | null>, dialog?: Dialog): boolean => {
  const [isDialog] = useState(() => dialog !== undefined && !(dialog.givesWayToWriting && isTextBeingWritten()));
  const findOpener = useEffectEvent(() => focusedElement() ?? dialog?.opener?.current);
  useEffect(() => {
    if (!isDialog) return undefined;
    const opener = findOpener();
    focusOn(ref.current);
    const letGo = keepFocusInside(ref.current);
    return () => {
      letGo?.();
      focusOn(opener);
    };
  }, [isDialog, ref]);
  return isDialog;
};
