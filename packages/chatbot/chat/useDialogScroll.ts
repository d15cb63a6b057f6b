import type { FlashListRef } from '@shopify/flash-list';
import { useDelayedValue } from '@vantor/core/screen-kit/hooks';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ConversationMessage } from '#messages/index.ts';
import { findOpenForm } from '#state/panelMessages.ts';
import { keyOf } from './flattenMessages.ts';
import { useWrittenField } from './useWrittenField.ts';

/** Points from an edge at which it counts as left. */
const NEAR_TOP = 20;
const NEAR_BOTTOM = 68;
/** Milliseconds for which an answer is followed. */
const RECENT = 5000;
const SETTLING = 100;
const PASSING = 300;

/** Brings the customer's question into view, and then to the top with the answer below it, until the customer takes the list in hand. */
export const useDialogScroll = (items: readonly ConversationMessage[], isTyping: boolean) => {
  const list = useRef<FlashListRef<ConversationMessage>>(null);
  const isInHand = useRef(false);
  /** The newest message when the list last moved. */
  const seen = useRef<string>(undefined);
  /** What an answer stands below, if that isn't a question: the newest message when the assistant began to think, or a closed code. */
  const asked = useRef<string>(undefined);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const place = useRef({ y: 0, height: 0, contentHeight: 0 });
  const [isBelowTop, setIsBelowTop] = useState(false);
  const [isAboveBottom, setIsAboveBottom] = useState(false);
  const newest = items.at(-1);
  const newestKey = newest && keyOf(newest);
  /** When it was first seen, by the phone's own clock; what is there from the start is old. */
  const arrival = useRef({ message: newestKey, time: 0 });
  const isRecent = () => {
    if (arrival.current.message !== newestKey) arrival.current = { message: newestKey, time: Date.now() };
    return Date.now() - arrival.current.time <= RECENT;
  };
  const scrollToEnd = () => list.current?.scrollToEnd({ animated: true });

  // The bank can say something below it.
  const form = findOpenForm(items);
  const formKey = form && keyOf(form);
  const latest = items.findLastIndex(({ isUserMessage }) => isUserMessage);
  const { isAtField, isWriting, look, writing } = useWrittenField(formKey, items[latest] && keyOf(items[latest]), (distance) =>
    list.current?.scrollToOffset({ offset: list.current.getAbsoluteLastScrollOffset() + distance, animated: true }),
  );

  const question = newest?.isUserMessage && newestKey;
  useEffect(() => {
    if (!question) return;
    isInHand.current = false;
    scrollToEnd();
  }, [question]);
  useEffect(() => {
    if (!formKey) return;
    return () => {
      isInHand.current = false; // what was confirmed has an outcome
      asked.current = formKey; // or the bank says why there is no other code
    };
  }, [formKey]);
  useEffect(() => () => clearTimeout(settling.current), []);

  const followTyping = useEffectEvent(() => {
    if (!isTyping) return;
    asked.current = newestKey;
    if (!isAboveBottom) isInHand.current = false;
  });
  useEffect(() => followTyping(), [isTyping]);

  const getEnd = () => Math.max(0, place.current.contentHeight - place.current.height);
  /** Where a question stands at the top, or its answer does whole that fits only without it. */
  const getPlaceOf = (question: number) => {
    const end = getEnd();
    const y = list.current?.getLayout(question)?.y ?? end;
    const answer = list.current?.getLayout(question + 1)?.y ?? y;
    return end > y && end <= answer ? end : y;
  };
  /** Once the sizes rest. The list's own way to the end would stop where that was before the controls came. */
  const settleAt = (getOffset: () => number) => {
    settling.current = setTimeout(() => list.current?.scrollToOffset({ offset: getOffset(), animated: true }), SETTLING);
  };

  /** The question with its answer, as long as that is fresh; later the newest message, if it was in view. */
  const keepPlace = (isResized: boolean) => {
    clearTimeout(settling.current);
    if (isWriting) {
      arrival.current = { message: newestKey, time: 0 }; // who writes on has left it behind
      if (isResized) look();
      return;
    }
    const isFollowed = !isInHand.current && !isAtField && newest && !newest.isUserMessage && isRecent();
    const index = isFollowed ? latest : -1;
    const before = items.findIndex((message) => keyOf(message) === asked.current);
    if (index >= 0 && before > index) settleAt(() => Math.min(getEnd(), list.current?.getLayout(before + 1)?.y ?? getEnd()));
    else if (index >= 0) settleAt(() => getPlaceOf(index));
    else if (!isAboveBottom && (isInHand.current ? isResized && seen.current === newestKey : isResized || isTyping || question))
      settleAt(getEnd);
  };
  const lookFrom = (contentHeight: number) => {
    const { y, height } = place.current;
    const isScrolled = y >= NEAR_TOP;
    setIsBelowTop(isScrolled);
    setIsAboveBottom(isScrolled && y < contentHeight - height - NEAR_BOTTOM);
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    place.current = { y: contentOffset.y, height: layoutMeasurement.height, contentHeight: contentSize.height };
    seen.current = newestKey;
    lookFrom(contentSize.height);
  };
  const onContentSizeChange = (_width: number, height: number) => {
    place.current.contentHeight = height;
    keepPlace(false);
    if (isInHand.current) lookFrom(height);
  };
  const takeInHand = () => {
    clearTimeout(settling.current);
    isInHand.current = true;
    seen.current = newestKey;
  };
  // While the list moves by itself, it is away from the bottom for a moment only.
  const isAway = useDelayedValue(isAboveBottom, (shown) => !shown, PASSING);
  return {
    isBelowTop,
    /** Nothing covers what the customer writes. */
    isAway: isAway && !isWriting,
    scrollToEnd: () => {
      takeInHand();
      if (isTyping) isInHand.current = false; // for the answer
      scrollToEnd();
    },
    writing,
    scrolling: {
      ref: list,
      onContentSizeChange,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        place.current.height = nativeEvent.layout.height;
        keepPlace(true);
      },
      onScroll,
      onScrollBeginDrag: takeInHand,
      onTouchMove: takeInHand, // a browser doesn't tell of drags
    },
  };
};
