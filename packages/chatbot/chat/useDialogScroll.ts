import type { FlashListRef } from '@shopify/flash-list';
import { useDelayedValue } from '@vantor/core/screen-kit/hooks';
import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ConversationMessage } from '#messages/index.ts';
import { keyOf } from './flattenMessages.ts';

/** Points from an edge at which it counts as left. */
const NEAR_TOP = 20;
const NEAR_BOTTOM = 68;
/** Milliseconds for which an answer is followed. */
const RECENT = 5000;
const SETTLING = 100;
const PASSING = 300;

const isRecent = ({ createdOn }: ConversationMessage) => Math.abs(Date.now() - Date.parse(createdOn)) <= RECENT;

/** Brings the customer's question into view, and then to the top with the answer below it, until the customer takes the list in hand. */
export const useDialogScroll = (items: readonly ConversationMessage[]) => {
  const list = useRef<FlashListRef<ConversationMessage>>(null);
  const isInHand = useRef(false);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isBelowTop, setIsBelowTop] = useState(false);
  const [isAboveBottom, setIsAboveBottom] = useState(false);
  const newest = items.at(-1);
  const scrollToEnd = () => list.current?.scrollToEnd({ animated: true });

  const question = newest?.isUserMessage && keyOf(newest);
  useEffect(() => {
    if (!question) return;
    isInHand.current = false;
    scrollToEnd();
  }, [question]);
  useEffect(() => () => clearTimeout(settling.current), []);

  /** The question with its answer, as long as that is fresh; later the newest message, if it was in view. */
  const keepPlace = (isResized: boolean) => {
    const isFollowed = !isInHand.current && newest && !newest.isUserMessage && isRecent(newest);
    const index = isFollowed ? items.findLastIndex(({ isUserMessage }) => isUserMessage) : -1;
    clearTimeout(settling.current);
    if (index >= 0)
      settling.current = setTimeout(() => {
        const place = list.current?.getLayout(index);
        // The scroll view knows where it ends; the list would stop at the end that it had before the controls came.
        if (place && !isInHand.current) list.current?.scrollToOffset({ offset: place.y, animated: true });
      }, SETTLING);
    else if (isResized && !isAboveBottom) settling.current = setTimeout(scrollToEnd, SETTLING);
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isScrolled = contentOffset.y >= NEAR_TOP;
    setIsBelowTop(isScrolled);
    setIsAboveBottom(isScrolled && contentOffset.y < contentSize.height - layoutMeasurement.height - NEAR_BOTTOM);
  };
  const onTouchStart = () => {
    isInHand.current = true;
  };
  // While the list moves by itself, it is away from the bottom for a moment only.
  const isAway = useDelayedValue(isAboveBottom, (shown) => !shown, PASSING);
  return {
    isBelowTop,
    isAway,
    scrollToEnd,
    scrolling: { ref: list, onContentSizeChange: () => keepPlace(false), onLayout: () => keepPlace(true), onScroll, onTouchStart },
  };
};
