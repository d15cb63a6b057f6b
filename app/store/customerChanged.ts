import { createAction } from '@reduxjs/toolkit';

/** Who has signed in isn't known to be the customer of the last launch: what the host has kept of the flows may not be theirs. */
export const customerChanged = createAction('@@business-app/customerChanged');
