import { useDelayedValue } from '@vantor/core/screen-kit/hooks';

/** Milliseconds in which the parts of the row make room for each other; the second half follows the first. */
export const SWITCHING = 250;

/** What goes away is drawn until it has left. */
export const useIsDrawn = (isVisible: boolean): boolean => useDelayedValue(isVisible, Boolean, 2 * SWITCHING);
