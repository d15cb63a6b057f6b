import type { ReactNode } from 'react';

/** A phone measures what stands in a row within the row's width. */
export const withinRow = (content: ReactNode): ReactNode => content;
