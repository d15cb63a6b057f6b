import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { CircularProgressBar, type CircularProgressBarHandle } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const advance = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('the end of a run is told once, and only when the run gets there by itself', async () => {
  const ref = createRef<CircularProgressBarHandle>();
  const told: string[] = [];
  const note = (event: string) => () => told.push(event);
  const events = { onStart: note('start'), onPause: note('pause'), onResume: note('resume'), onEnd: note('end') };
  await render(<CircularProgressBar ref={ref} duration={1000} progress={{ start: 25, end: 75 }} events={events} />, { wrapper });

  await advance(500);
  ref.current?.pause();
  await advance(2000);
  ref.current?.resume();
  expect(told).toEqual(['start', 'pause', 'resume']);
  await advance(600);
  expect(told.splice(0)).toEqual(['start', 'pause', 'resume', 'end']);

  ref.current?.start({ progress: { start: 0 } });
  await advance(500);
  ref.current?.stop();
  await advance(2000);
  expect(told).toEqual(['start']);
});
