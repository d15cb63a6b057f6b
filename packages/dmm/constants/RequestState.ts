/** How far a request is whose result the state keeps. */
export const RequestState = { IDLE: 'idle', LOADING: 'loading', SUCCESS: 'success', ERROR: 'error' } as const;
export type RequestState = (typeof RequestState)[keyof typeof RequestState];
