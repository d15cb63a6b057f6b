import type { Benchmark, Run } from './types.ts';

type Context = { keys: () => string[]; (key: string): { benchmarks: readonly Benchmark[] } };
declare const require: { context: (folder: string, deep: boolean, name: RegExp) => Context };

const context = require.context('./', false, /^\.\/(?!index|mount|types)[a-z-]+\.tsx?$/);
/** Milliseconds, in which the browser compiles what runs often. */
const WARM_UP = 3000;
const ROUNDS = 101;
/** What takes longer than this, in milliseconds, ends after a few rounds: most of it waits for frames. */
const LONG = 10_000;
const FEW_ROUNDS = 5;

const time = async (run: Run): Promise<number> => {
  const start = performance.now();
  const own = await run();
  return own ?? performance.now() - start;
};
const median = (times: number[]): number => times.toSorted((a, b) => a - b)[times.length >> 1] ?? Number.NaN;

/** Subject and baseline take turns, and each pair is compared by itself: a machine that changes its speed between them does no harm. */
const measure = async ({ title, subject, baseline, atMost }: Benchmark) => {
  const times: number[] = [];
  const ratios: number[] = [];
  await subject(); // prepares what both need
  const warm = performance.now() + WARM_UP;
  while (times.length < (performance.now() > warm + LONG ? FEW_ROUNDS : ROUNDS)) {
    const isWarm = performance.now() > warm;
    const taken = await time(subject);
    const usual = baseline && (await time(baseline));
    if (!isWarm) continue;
    times.push(taken);
    if (usual !== undefined) ratios.push(taken / usual);
  }
  return { title, atMost, time: median(times), ...(baseline && { ratio: median(ratios) }) };
};

export type Measured = Awaited<ReturnType<typeof measure>>;

const measureFile = async (key: string): Promise<Measured[]> => {
  const results: Measured[] = [];
  for (const benchmark of context(key).benchmarks) results.push(await measure(benchmark));
  return results;
};

Object.assign(globalThis, { benchFiles: context.keys(), measureFile });
