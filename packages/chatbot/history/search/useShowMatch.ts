import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { HistoryListEntry } from '../entries.ts';
import type { HistoryMatch } from './getMatches.ts';

/** Milliseconds, for the keyboard to go. */
const BEFORE_SCROLL = 200;
/** Frames without a movement: a message moves while those around it are drawn, and measured. */
const AT_REST = 10;
/** Of what the list has in view above the message that it goes to. */
const ABOVE = 0.1;

/** Brings the current match into view, below what covers the list's top. */
export const useShowMatch = (entries: readonly HistoryListEntry[], coveredHeight: number, currentMatch?: HistoryMatch) => {
  const list = useRef<FlashListRef<HistoryListEntry>>(null);
  const sought = useRef<HistoryMatch>(undefined);
  const [isLoaded, setIsLoaded] = useState(false);

  const show = useEffectEvent((match: HistoryMatch) => {
    const index = entries.findIndex(({ messageId }) => messageId === match.messageId);
    let place: number | undefined;
    let framesAtRest = 0;
    const scroll = () => {
      const row = list.current?.getLayout(index);
      if (!list.current || !row || sought.current !== match) return;
      framesAtRest = row.isHeightMeasured && row.y === place ? framesAtRest + 1 : 0;
      place = row.y;
      const { height } = list.current.getWindowSize();
      const isWhole = row.height < height - coveredHeight;
      const offset = row.y - coveredHeight + (isWhole ? (row.height - height) * ABOVE : row.height * match.depth - height * ABOVE);
      const isThere = Math.abs(list.current.getAbsoluteLastScrollOffset() - offset) < 1;
      if (!isThere) list.current.scrollToOffset({ offset, animated: false });
      if (framesAtRest < AT_REST) requestAnimationFrame(scroll);
    };
    sought.current = match;
    scroll();
  });
  useEffect(() => {
    if (!currentMatch || !isLoaded) return undefined;
    const timer = setTimeout(() => show(currentMatch), BEFORE_SCROLL);
    return () => clearTimeout(timer);
  }, [currentMatch, isLoaded]);

  const onScrollBeginDrag = () => {
    sought.current = undefined;
  };
  return { ref: list, onLoad: () => setIsLoaded(true), onScrollBeginDrag };
};
