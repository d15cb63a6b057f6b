import { useEffect, useEffectEvent, useState } from 'react';
import { createTransitionMachine, type TransitionEvent, type TransitionFn, type TransitionPhase } from './transitionMachine.ts';

type TransitionPhaseOptions = {
  initialState?: TransitionPhase;
  /** The one of the first render serves for the component's life. */
  transitionFn: TransitionFn;
  onChange?: (phase: TransitionPhase, visible: boolean) => void;
  /** The event for a target; without an answer a target above 0 enters and any other exits. */
  nextEventLogic?: (target: number) => TransitionEvent['type'] | '' | undefined;
};

const VISIBLE: ReadonlySet<TransitionPhase> = new Set(['ENTERING', 'ENTERED', 'EXITING']);

/** Follows an element in and out of sight. */
export const useTransitionPhase = ({ initialState = 'EXITED', transitionFn, onChange, nextEventLogic }: TransitionPhaseOptions) => {
  const [state, setState] = useState(initialState);
  const [machine] = useState(() => createTransitionMachine(initialState, transitionFn, setState));
  const visible = VISIBLE.has(state);

  const report = useEffectEvent(() => onChange?.(state, visible));
  useEffect(() => {
    if (state !== 'INITIAL') report();
  }, [state]);

  const start = ({ to, config, type }: Partial<TransitionEvent> = {}) => {
    const target = to ?? 0;
    const event = type ?? (nextEventLogic?.(target) || (target > 0 ? 'ENTER' : 'EXIT'));
    machine.send({ type: event, to: to ?? (event === 'ENTER' ? 1 : 0), config });
  };
  const onFinish = (phase: 'ENTERED' | 'EXITED') => machine.send({ type: `_FORCE_${phase}` });
  return { state, visible, send: machine.send, start, onFinish };
};
