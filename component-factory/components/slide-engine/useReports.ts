import { useEffect, useEffectEvent } from 'react';
import type { ReportOptions } from './types.ts';

type State = {
  index: number;
  edges: { start: boolean; end: boolean };
  isReady: boolean;
  /** Whether the row was sent to its slide by its owner, who then isn't told of it. */
  isSilent: () => boolean;
};

/** Tells the carousel's owner what has changed. */
export const useReports = ({ index, edges, isReady, isSilent }: State, { onChange, onEdges, onReady }: ReportOptions) => {
  const tellIndex = useEffectEvent(() => {
    if (!isSilent()) onChange?.(index);
  });
  useEffect(() => tellIndex(), [index]);

  const tellEdges = useEffectEvent(() => onEdges?.(edges));
  useEffect(() => tellEdges(), [edges.start, edges.end]);

  const tellReady = useEffectEvent(() => onReady?.(true));
  useEffect(() => {
    if (isReady) tellReady();
  }, [isReady]);
};
