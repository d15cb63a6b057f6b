import type { MouseEvent } from 'react';

/** Lets a mouse press something of the field without taking the focus from its input. */
export const keepsFocus = {
  onMouseDown: (event: MouseEvent) => {
    const isInput = event.target instanceof HTMLInputElement || event.target instanceof HTMLTextAreaElement;
    if (!isInput) event.preventDefault();
  },
};

/** Keeps the clicks that place the caret from the field's box. */
export const keepsClicks = { onClick: (event: MouseEvent) => event.stopPropagation() };

/** For what goes with the input's focus: with the tab key it would be gone on arrival. */
export const skippedByTab = { tabIndex: -1 };
