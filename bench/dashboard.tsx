import { DmmFlow } from '../packages/dmm/navigation/DmmFlow.tsx';
import { createLaunch } from './createLaunch.tsx';
import type { Benchmark } from './types.ts';

export const benchmarks: Benchmark[] = [
  createLaunch({
    title: 'From launch to the dashboard with its figures (as drawn from a filled store)',
    flow: 'R153',
    alias: 'customer1',
    pages: <DmmFlow />,
    atMost: 1.85, // it draws placeholders first, and each answer as it comes
  }),
];
