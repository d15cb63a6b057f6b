import type { AuthenticatorLayout } from './types.ts';

const ALIGNMENTS = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

/** Where the block's content stands across a column. */
export const parseAlign = (align: AuthenticatorLayout['align'] = 'center') => ALIGNMENTS[align];
