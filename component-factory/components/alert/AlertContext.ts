import type { AlertBreakpoint, AlertType } from '@component-factory/base';
import { createContext, useContext } from 'react';

type AlertContextValue = { breakpoint: AlertBreakpoint; type: AlertType };

const AlertContext = createContext<AlertContextValue>({ breakpoint: 'mobile', type: 'info' });

export const AlertProvider = AlertContext.Provider;
/** The alert that a part stands in. */
export const useAlertContext = (): AlertContextValue => useContext(AlertContext);

/** Those that may appear while the customer is at work are read aloud. */
export const URGENT: ReadonlySet<AlertType> = new Set(['warning', 'error']);
