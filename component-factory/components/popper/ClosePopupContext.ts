import { createContext } from 'react';

/** Closes the surrounding popup, where a press in it does: what takes the press itself calls it. */
export const ClosePopupContext = createContext<(() => void) | undefined>(undefined);
