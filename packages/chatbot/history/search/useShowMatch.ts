import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { HistoryListEntry } from '../entries.ts';
import type { HistoryMatch } from './getMatches.ts';

/** Milliseconds, for the keyboard to go. */
const BEFORE_SCROLL = 200;
/** Of what the list has in view above the message that it goes to. */
const ABOVE = 0.1;

/** Brings the current match into view, below what covers the list's top. */
export const useShowMatch = (entries: readonly HistoryListEntry[], coveredHeight: number, currentMatch?: HistoryMatch) => {
  const list = useRef<FlashListRef<HistoryListEntry>>(null);
  const sought = useRef<HistoryMatch>(undefined);
  const [isLoaded, setIsLoaded] = useState(false);

  const show = useEffectEvent((match: HistoryMatch) => {
    const index = entries.findIndex(({ messageId }) => messageId === match.messageId);
    const findPlace = () => list.current?.getLayout(index)?.y;
    const scroll = async (): Promise<void> => {
      const place = findPlace();
      // A movement there would end beside it, as rows are only measured on the way.
      await list.current?.scrollToIndex({ index, animated: false, viewPosition: ABOVE, viewOffset: -coveredHeight });
      const isMoved = findPlace() !== place; // a picture above has come
      if (isMoved && sought.current === match) await scroll();
    };
    sought.current = match;
    void scroll();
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
