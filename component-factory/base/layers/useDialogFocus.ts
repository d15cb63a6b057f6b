import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { BoxHandle } from '#box/BoxHandle.ts';
import type { ViewElement } from '#elements/View.tsx';
import { FORGETS_PAGES, focusedElement, isFocusWithin, isTextBeingWritten } from './focusedElement';
import { keepFocusInside } from './keepFocusInside';
import { lastPressed, rememberPressed } from './lastPressed.ts';

export type Dialog = {
  label?: string;
  /** Where the focus goes back to when the dialog is gone, if that isn't what was pressed last. */
  opener?: RefObject<ViewElement | BoxHandle | null>;
  /** Opened beside a text that is being written, it leaves the focus there and is no dialog. */
  givesWayToWriting?: boolean;
  /** What it holds comes later, and takes the focus then. */
  isFilledLater?: boolean;
};

type Target = ViewElement | BoxHandle | null | undefined;

const elementOf = (target: Target) => (target && 'getAnimatableRef' in target ? target.getAnimatableRef() : target);

const remember = (target: Target) => {
  const element = elementOf(target);
  if (element) rememberPressed(element);
  return element;
};

const focusOn = (target: Target) => {
  const element = remember(target);
  if (element) AccessibilityInfo.sendAccessibilityEvent(element, 'focus');
};

/** The button that was pressed in a box, as Android takes the screen reader to no box that only surrounds it; else the box itself. */
const pressedIn = (target: Target) => {
  const pressed = lastPressed();
  return pressed && elementOf(target)?.contains(pressed) ? pressed : target;
};

type OpenDialog = { opener?: Target };

/** In the order in which they were opened. */
const openDialogs: OpenDialog[] = [];

/** Takes the screen reader there, unless another element has taken the focus. */
export const offerFocus = (target: Target): void => {
  if (!focusedElement() && !isTextBeingWritten()) focusOn(target);
};

/** For what stands beside something that has gone: takes the screen reader there if it was on that. */
export const inheritFocus = (target: Target): void => {
  if (lastPressed()?.isConnected === false) offerFocus(target);
};

/** Takes the screen reader to what a choice has brought: once the dialog that it was made in has gone. Who is writing goes on. */
export const moveFocus = (target: ViewElement | null): void => {
  const dialog = openDialogs.at(-1);
  if (dialog) dialog.opener = target;
  else if (!isTextBeingWritten()) focusOn(target);
};

/** For a page that is left: the answer gives the focus back to where it was, or to what opened the dialog that has gone meanwhile. */
export const holdFocus = (): (() => void) | undefined => {
  const places = [focusedElement(), ...openDialogs.map(({ opener }) => opener).toReversed(), lastPressed()];
  rememberPressed(undefined); // what opens by itself on the next page gives the focus back there
  if (!FORGETS_PAGES) return undefined;
  return () => offerFocus(places.find((place) => elementOf(place)?.isConnected));
};

/**
 * A dialog takes the screen reader's focus and gives it back, unless another has taken it or its screen isn't in front any more. Tells
 * whether the layer is one.
 */
export const useDialogFocus = (ref: RefObject<ViewElement | null>, dialog?: Dialog, askIsInFront = () => true): boolean => {
  const [isDialog] = useState(() => dialog !== undefined && !(dialog.givesWayToWriting && isTextBeingWritten()));
  const findOpener = useEffectEvent(
    () => (isFocusWithin(ref.current) ? undefined : focusedElement()) ?? pressedIn(dialog?.opener?.current) ?? lastPressed(),
  );
  const takeFocus = useEffectEvent(() => {
    if (!dialog?.isFilledLater && !isFocusWithin(ref.current)) focusOn(ref.current); // a field in it may have taken the focus
  });
  const isInFront = useEffectEvent(askIsInFront);
  useEffect(() => {
    if (!isDialog) return undefined;
    const open: OpenDialog = { opener: findOpener() };
    openDialogs.push(open);
    takeFocus();
    const letGo = keepFocusInside(ref.current);
    return () => {
      letGo?.();
      const index = openDialogs.indexOf(open);
      openDialogs.splice(index, 1);
      const next = openDialogs[index];
      if (next) {
        next.opener = open.opener; // what opened it has gone with this one
        return;
      }
      remember(open.opener);
      // Once it can be read again, unless another dialog has come in this one's place.
      if (isInFront()) queueMicrotask(() => openDialogs[index] ?? offerFocus(open.opener));
    };
  }, [isDialog, ref]);
  return isDialog;
};
