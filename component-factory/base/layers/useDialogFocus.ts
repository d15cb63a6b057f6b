import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { BoxHandle } from '#box/BoxHandle.ts';
import type { ViewElement } from '#elements/View.tsx';
import { focusedElement, isFocusWithin, isTextBeingWritten } from './focusedElement';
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

type OpenDialog = { opener?: ViewElement | BoxHandle | null };

/** In the order in which they were opened. */
const openDialogs: OpenDialog[] = [];

const giveBack = ({ opener }: OpenDialog) => {
  if (!focusedElement() && !isTextBeingWritten()) focusOn(opener);
};

/** Takes the screen reader to what a choice has brought: once the dialog that it was made in has gone. */
export const moveFocus = (target: ViewElement | null): void => {
  const dialog = openDialogs.at(-1);
  if (dialog) dialog.opener = target;
  else focusOn(target);
};

/** A dialog takes the screen reader's focus and gives it back, unless another has taken it. Tells whether the layer is one. */
export const useDialogFocus = (ref: RefObject<ViewElement | null>, dialog?: Dialog): boolean => {
  const [isDialog] = useState(() => dialog !== undefined && !(dialog.givesWayToWriting && isTextBeingWritten()));
  const findOpener = useEffectEvent(() => (isFocusWithin(ref.current) ? undefined : focusedElement()) ?? dialog?.opener?.current);
  useEffect(() => {
    if (!isDialog) return undefined;
    const open: OpenDialog = { opener: findOpener() };
    openDialogs.push(open);
    if (!isFocusWithin(ref.current)) focusOn(ref.current); // a field in it may have taken the focus
    const letGo = keepFocusInside(ref.current);
    return () => {
      letGo?.();
      const index = openDialogs.indexOf(open);
      openDialogs.splice(index, 1);
      const next = openDialogs[index];
      if (next) next.opener = open.opener; // what opened it has gone with this one
      else queueMicrotask(() => giveBack(open)); // once it can be read again
    };
  }, [isDialog, ref]);
  return isDialog;
};
