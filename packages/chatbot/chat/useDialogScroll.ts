import { useDebouncedCallback } from '@component-factory/base';
import { useFieldInSight } from '@component-factory/components';
import type { FlashListRef } from '@shopify/flash-list';
import { useDelayedValue, useKeyboardHeight } from '@vantor/core/screen-kit/hooks';
import { type ComponentRef, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import type { FocusEvent, LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native';
import type { ConversationMessage } from '#messages/index.ts';
import { findOpenForm } from '#state/panelMessages.ts';
import { keyOf } from './flattenMessages.ts';

/** Points from an edge at which it counts as left. */
const NEAR_TOP = 20;
const NEAR_BOTTOM = 68;
/** Points below the field of a code, for the button that confirms; less where the keyboard leaves little. */
const ROOM = 128;
/** Milliseconds for which the list follows what happens. */
const RECENT = 5000;
const SETTLING = 100;
const PASSING = 300;

const toKey = (message?: ConversationMessage) => message && keyOf(message);

/**
 * Where the conversation stands. What the customer asks comes into sight, then to the top with its answer below it, until they take the list
 * in hand: drag it, or type a code into it. Apart from that the list moves only when its height changes: an end that was in sight stays so.
 */
export const useDialogScroll = (items: readonly ConversationMessage[], isTyping: boolean) => {
  const dialog = useRef<ComponentRef<typeof View>>(null);
  const list = useRef<FlashListRef<ConversationMessage>>(null);
  const place = useRef({ y: 0, height: Infinity, contentHeight: 0 });
  const isAtEnd = useRef(true);
  /** The message that the answer comes below; none while the customer has the list in hand. */
  const asked = useRef<string>(undefined);
  const [isBelowTop, setIsBelowTop] = useState(false);
  const [isAboveBottom, setIsAboveBottom] = useState(false);
  const [focusedForm, setFocusedForm] = useState<string>();
  const isKeyboardUp = useKeyboardHeight() > 0;
  const [hasOpened, setHasOpened] = useState(false);

  const newest = toKey(items.at(-1));
  const question = toKey(items.findLast(({ isUserMessage }) => isUserMessage));
  const form = toKey(findOpenForm(items));
  const isWriting = form !== undefined && focusedForm === form;
  const latest = `${newest} ${isTyping}`;
  /** When that came, by the phone's own clock; what is there from the start is old. */
  const arrival = useRef({ latest, time: 0 });
  const isRecent = () => {
    if (arrival.current.latest !== latest) arrival.current = { latest, time: Date.now() };
    return Date.now() - arrival.current.time <= RECENT;
  };

  const findEnd = () => Math.max(0, place.current.contentHeight - place.current.height);
  const scrollTo = (offset: number) => list.current?.scrollToOffset({ offset: Math.min(offset, findEnd()), animated: true });
  /** Once the sizes rest. */
  const settle = useDebouncedCallback((keepsEnd: boolean) => {
    const end = findEnd();
    const topOf = (index: number) => list.current?.getLayout(index)?.y ?? end;
    const before = items.findIndex((message) => keyOf(message) === asked.current);
    if (isRecent() && before >= 0) {
      const answer = topOf(before + 1);
      const top = items[before]?.isUserMessage ? topOf(before) : answer;
      scrollTo(end <= answer ? end : top); // whole, if it fits without the question
    } else if (keepsEnd) scrollTo(end);
  }, SETTLING);
  const { look, onFocus } = useFieldInSight(dialog, (covered) => {
    const distance = covered + Math.min(ROOM, place.current.height / 3);
    if (distance > 0) scrollTo(place.current.y + distance);
  });

  const followQuestion = useEffectEvent(() => {
    asked.current = question;
    if (!isAtEnd.current) list.current?.scrollToEnd({ animated: true }); // the list knows a short way from far above
  });
  useLayoutEffect(() => followQuestion(), [question]); // before the list tells its new height
  /** What the customer does without asking: they choose something below the list, or confirm a code. */
  const followStep = useEffectEvent((isConfirmed = false) => {
    if (isTyping && (isConfirmed || isAtEnd.current || asked.current)) asked.current = newest;
  });
  useLayoutEffect(() => followStep(), [isTyping]);
  useLayoutEffect(() => (form ? () => followStep(true) : undefined), [form]);
  const takeInHand = () => {
    settle.cancel();
    asked.current = undefined;
  };

  const lookAround = () => {
    const { y, height, contentHeight } = place.current;
    isAtEnd.current = y >= contentHeight - height - NEAR_BOTTOM;
    setIsBelowTop(y >= NEAR_TOP);
    setIsAboveBottom(!isAtEnd.current);
  };
  // While the list moves by itself, it is away from the bottom for a moment only.
  const isAway = useDelayedValue(isBelowTop && isAboveBottom, (shown) => !shown, PASSING);
  return {
    isBelowTop,
    /** Nothing covers what the customer writes. */
    isAway: isAway && !isWriting,
    scrollToEnd: () => {
      asked.current = isTyping ? newest : undefined;
      list.current?.scrollToEnd({ animated: true });
    },
    writing: {
      ref: dialog,
      onFocus: (event: FocusEvent) => {
        if (form) takeInHand();
        setFocusedForm(form);
        onFocus(event);
      },
      onBlur: () => setFocusedForm(undefined),
    },
    scrolling: {
      ref: list,
      // An iPhone's list goes no further than its end, on which it rests as it opens. While the keyboard comes, that is the old one.
      scrollToOverflowEnabled: isKeyboardUp && hasOpened,
      onLoad: () => void setTimeout(() => setHasOpened(true), PASSING), // until then it leads itself beyond
      onContentSizeChange: (_width: number, height: number) => {
        place.current.contentHeight = height;
        if (asked.current && isRecent()) settle(false); // the list moves, and tells
        else lookAround();
      },
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        place.current.height = nativeEvent.layout.height;
        if (isWriting) look();
        else settle(isAtEnd.current);
      },
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        place.current.y = nativeEvent.contentOffset.y; // its sizes can be older than those that were told
        lookAround();
      },
      onScrollBeginDrag: takeInHand,
      ...(Platform.OS === 'web' && { onTouchMove: takeInHand }), // a browser doesn't tell of drags, and a phone tells how a resting finger quivers
    },
  };
};
