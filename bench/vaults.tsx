import { NestraNavigation } from '../packages/nestra/navigation/NestraNavigation.tsx';
import { NestraPaths } from '../packages/nestra/routes/NestraPaths.ts';
import { createLaunch } from './createLaunch.tsx';
import type { Benchmark } from './types.ts';

export const benchmarks: Benchmark[] = [
  createLaunch({
    title: 'From launch to the savings vaults (as drawn from a filled store)',
    flow: 'R154',
    alias: 'tips',
    pages: <NestraNavigation initialRouteName={NestraPaths.NESTRA_DASHBOARD} />,
    atMost: 1.5,
  }),
];
