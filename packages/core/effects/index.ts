export { detach, runWorkers } from './runWorkers.ts';
export { every, guarded, latest, leading, type Matcher, raceWithTimeout } from './takes.ts';
export { call, createReader, createSelect, describeFailure, type Reading, type Worker } from './worker.ts';
