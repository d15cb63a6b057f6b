/*
 * Keeps the phase of something that enters and exits, and starts a transition for each of the two.
 * An event is looked up in `NEXT`; an allowed one changes the phase, tells `onPhase` and, for
 * ENTERING or EXITING, calls `transitionFn`. Its end leads to ENTERED or EXITED unless the phase
 * was entered anew meanwhile.
 */
import type { SpringConfig } from './types.ts';

export type TransitionPhase = 'INITIAL' | 'ENTERING' | 'ENTERED' | 'EXITING' | 'EXITED';
export type TransitionEvent = { type: 'ENTER' | 'EXIT' | '_FORCE_ENTERED' | '_FORCE_EXITED'; to?: number; config?: SpringConfig };
/** Runs towards `to`, and ends by calling `resolve` or by fulfilling the promise that it returns. */
export type TransitionFn = (transition: { resolve: () => void; to: number; config?: SpringConfig }) => unknown;

/**
 * An event without an entry is ignored. ENTERING takes another ENTER, so that a run can get a new
 * target on its way; EXITING takes no second EXIT.
 */
const NEXT: Record<TransitionPhase, Partial<Record<TransitionEvent['type'], TransitionPhase>>> = {
  INITIAL: { ENTER: 'ENTERING', EXIT: 'EXITING', _FORCE_ENTERED: 'ENTERED', _FORCE_EXITED: 'EXITED' },
  ENTERING: { ENTER: 'ENTERING', EXIT: 'EXITING', _FORCE_ENTERED: 'ENTERED' },
  EXITING: { ENTER: 'ENTERING', _FORCE_EXITED: 'EXITED' },
  ENTERED: { ENTER: 'ENTERING', EXIT: 'EXITING' },
  EXITED: { ENTER: 'ENTERING' },
};

export type TransitionMachine = { phase: () => TransitionPhase; send: (event: TransitionEvent) => void };

export const createTransitionMachine = (
  initial: TransitionPhase,
  transitionFn: TransitionFn,
  onPhase: (phase: TransitionPhase) => void,
): TransitionMachine => {
  let phase = initial;
  let lastTransition = 0;

  const enter = (next: TransitionPhase) => {
    phase = next;
    lastTransition++; // whatever still runs has been abandoned
    onPhase(next);
  };
  const transition = (end: TransitionPhase, { to = 0, config }: TransitionEvent) => {
    // Read after `enter` has counted up; a later phase change makes the numbers differ, and a
    // second call of `resolve` does nothing either.
    const mine = lastTransition;
    const resolve = () => {
      if (mine === lastTransition) enter(end);
    };
    const running = transitionFn({ resolve, to, config });
    if (running instanceof Promise) void running.then(resolve);
  };

  return {
    phase: () => phase,
    send: (event) => {
      const next = NEXT[phase][event.type];
      if (next === undefined) return;
      enter(next);
      if (next === 'ENTERING') transition('ENTERED', event);
      if (next === 'EXITING') transition('EXITED', event);
    },
  };
};
