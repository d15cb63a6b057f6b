/** A phone leaves the focus where it is when something else is touched. */
export const keepsFocus = {};
/** On a phone a touch belongs to one element anyway. */
export const keepsClicks = {};
/** A phone's screen reader presses what can have the focus alone. */
export const skippedByTab = {};
