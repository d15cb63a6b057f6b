import { DashboardPage } from '../packages/nestra/dashboard/DashboardPage.tsx';
import { createLaunch } from './createLaunch.tsx';
import type { Benchmark } from './types.ts';

export const benchmarks: Benchmark[] = [
  createLaunch({
    title: 'From launch to the savings vaults (as drawn from a filled store)',
    flow: 'R154',
    alias: 'tips',
    page: DashboardPage,
    atMost: 1.3,
  }),
];
