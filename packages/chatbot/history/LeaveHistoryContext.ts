import { createContext } from 'react';

/** Leads back to the conversation: what is asked in the history is answered there. */
export const LeaveHistoryContext = createContext<() => void>(() => undefined);
