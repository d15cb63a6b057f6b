import type { PayloadAction } from '@reduxjs/toolkit';

/** The reducer of an action that only the effects answer. */
export const unchanged =
  <Payload = void>() =>
  (_state: unknown, _action: PayloadAction<NoInfer<Payload>>): void => {};
