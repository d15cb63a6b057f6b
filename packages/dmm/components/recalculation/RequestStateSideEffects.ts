/** How far a change is whose end its page waits for. */
export const RequestStateSideEffects = {
  IDLE: 'idle',
  /** It is being sent. */
  LOADING: 'loading',
  ERROR: 'error',
  SUCCESS: 'success',
  /** The server has taken it and is at work. */
  PENDING: 'pending',
} as const;
export type RequestStateSideEffects = (typeof RequestStateSideEffects)[keyof typeof RequestStateSideEffects];

/** Nothing was changed yet. */
export const isOpen = (status: RequestStateSideEffects): boolean =>
  status === RequestStateSideEffects.IDLE || status === RequestStateSideEffects.ERROR;
export const isRunning = (status: RequestStateSideEffects): boolean =>
  status === RequestStateSideEffects.LOADING || status === RequestStateSideEffects.PENDING;
