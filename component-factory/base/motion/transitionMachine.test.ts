/*
 * Checks the machine's table of phases, and that outdated transitions no longer change the phase.
 * The table test sends events to transitions that never end; the others end them by hand or by a
 * promise.
 */
import { createTransitionMachine, type TransitionEvent, type TransitionPhase } from './transitionMachine.ts';

/**
 * The events that lead from INITIAL to each phase, so that the table can start from it.
 */
const reach: Record<TransitionPhase, TransitionEvent['type'][]> = {
  INITIAL: [],
  ENTERING: ['ENTER'],
  ENTERED: ['_FORCE_ENTERED'],
  EXITING: ['EXIT'],
  EXITED: ['_FORCE_EXITED'],
};

test.each<[TransitionPhase, TransitionPhase, TransitionPhase, TransitionPhase, TransitionPhase]>([
  // from, ENTER, EXIT, _FORCE_ENTERED, _FORCE_EXITED
  ['INITIAL', 'ENTERING', 'EXITING', 'ENTERED', 'EXITED'],
  ['ENTERING', 'ENTERING', 'EXITING', 'ENTERED', 'ENTERING'],
  ['EXITING', 'ENTERING', 'EXITING', 'EXITING', 'EXITED'],
  ['ENTERED', 'ENTERING', 'EXITING', 'ENTERED', 'ENTERED'],
  ['EXITED', 'ENTERING', 'EXITED', 'EXITED', 'EXITED'],
])('from %s', (from, ...expected) => {
  const events = ['ENTER', 'EXIT', '_FORCE_ENTERED', '_FORCE_EXITED'] as const;
  const reached = events.map((type) => {
    // This transition never calls `resolve`, so the phase read below comes from the events alone.
    const machine = createTransitionMachine('INITIAL', () => undefined, jest.fn());
    [...reach[from], type].forEach((event) => machine.send({ type: event }));
    return machine.phase();
  });
  expect(reached).toEqual(expected);
});

test('only the last transition that was started ends a phase', () => {
  const transitions: { resolve: () => void; to: number }[] = [];
  const machine = createTransitionMachine('EXITED', (transition) => void transitions.push(transition), jest.fn());
  machine.send({ type: 'ENTER', to: 1 });
  machine.send({ type: 'ENTER', to: 0.5 });
  expect(transitions.map(({ to }) => to)).toEqual([1, 0.5]);
  // The second ENTER has taken over, so the end of the first changes nothing.
  transitions[0]?.resolve();
  expect(machine.phase()).toBe('ENTERING');
  transitions[1]?.resolve();
  expect(machine.phase()).toBe('ENTERED');

  machine.send({ type: 'EXIT' });
  machine.send({ type: 'EXIT' });
  // EXIT is ignored while EXITING, so the second one starts no transition.
  expect(transitions).toHaveLength(3);
  transitions[2]?.resolve();
  expect(machine.phase()).toBe('EXITED');
});

test('a fulfilled promise ends a transition', async () => {
  const machine = createTransitionMachine('EXITED', () => Promise.resolve(), jest.fn());
  machine.send({ type: 'ENTER' });
  // One turn of the microtask queue is enough: the machine's `then` was registered before this
  // wait.
  await Promise.resolve();
  expect(machine.phase()).toBe('ENTERED');
});
