// The host, by the tests' clock.
import { shiftClock } from './clock.mjs';

shiftClock(Number(process.env.CLOCK_OFFSET));
await import('../host/start.js');
