import { flows } from './flows.ts';

/** The flow that a code of the host's opens as a whole; none for one of its parts. */
export const findWholeFlow = (code?: string) => Object.values(flows).find(({ codes }) => codes[0] === code);
