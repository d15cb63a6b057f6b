import type { AlertBreakpoint, AlertType } from '@component-factory/base';
import { createContext, useContext } from 'react';

type AlertContextValue = { breakpoint: AlertBreakpoint; type: AlertType };

const AlertContext = createContext<AlertContextValue>({ breakpoint: 'mobile', type: 'info' });

export const AlertProvider = AlertContext.Provider;
/** The alert that a part stands in. */
export const useAlertContext = (): AlertContextValue => useContext(AlertContext);
