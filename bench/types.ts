/** One run, timed from its call to its end, or by the milliseconds that it answers. */
export type Run = () => void | number | Promise<void | number>;

/** A file `bench/<name>.tsx` exports a list of them as `benchmarks`; `npm run bench` runs all in the production browser build. */
export type Benchmark = {
  title: string;
  subject: Run;
  /** Measured side by side with the subject; the result is then how many times as long the subject takes. */
  baseline?: Run;
  /** The ratio that may not be passed. */
  atMost?: number;
};
