import type { Action, UnknownAction } from '@reduxjs/toolkit';

type Meta = Record<string, unknown>;

/** For a request that the customer hasn't made: no reducer hears of it, and the screens stay as they are until its answer. */
export const quietly = <A extends UnknownAction>(request: A, isWished = true): A =>
  isWished ? { ...request, meta: { ...(request.meta as Meta), isQuiet: true } } : request;

export const isQuiet = ({ meta }: Action & { meta?: Meta }): boolean => meta?.isQuiet === true;
