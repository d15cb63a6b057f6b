import type { PayloadAction } from '@reduxjs/toolkit';

/** For an action that only the effects answer. */
export const unchanged =
  <Payload = void>() =>
  (_state: unknown, _action: PayloadAction<NoInfer<Payload>>): void => {};
