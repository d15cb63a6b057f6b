import { createContext, useContext } from 'react';
import type { ToastContextValue } from './types.ts';

const NONE: Partial<ToastContextValue> = {};
export const ToastContext = createContext(NONE);

/** The toast above the screen; without a provider there is none, and no operation either. */
export const useToast = (): Partial<ToastContextValue> => useContext(ToastContext);
