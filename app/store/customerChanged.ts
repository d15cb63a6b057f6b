import { createAction } from '@reduxjs/toolkit';

/** Someone else has signed in than at the last launch: what the host has kept of the flows isn't theirs. */
export const customerChanged = createAction('@@business-app/customerChanged');
