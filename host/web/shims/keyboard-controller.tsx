import { noop } from 'es-toolkit';
import { type ReactNode, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { Animated, type NativeScrollEvent } from 'react-native';
import {
  type FocusedInputLayoutChangedEvent,
  type FocusedInputSelectionChangedEvent,
  KeyboardContext,
  KeyboardController,
  KeyboardEvents,
  type NativeEvent,
} from 'react-native-keyboard-controller';
import { useEvent, useSharedValue, withTiming } from 'react-native-reanimated';
import { Keyboard, KEYBOARD_DURATION, keyboardHeight, subscribeToKeyboard } from './keyboard.ts';

export * from 'react-native-keyboard-controller';

// In a browser the library is silent: it is told of the host's keyboard.
const stateOf = (height: number) => ({
  height,
  duration: KEYBOARD_DURATION,
  timestamp: Date.now(),
  target: -1,
  type: 'default' as const,
  appearance: 'light' as const,
});
Object.assign(KeyboardEvents, {
  addListener: (name, listener) => Keyboard.addListener(name, ({ endCoordinates }) => listener(stateOf(endCoordinates.height))),
} satisfies typeof KeyboardEvents);
Object.assign(KeyboardController, {
  isVisible: Keyboard.isVisible,
  state: () => stateOf(keyboardHeight()),
  dismiss: async () => Keyboard.dismiss(),
} satisfies Partial<typeof KeyboardController>);

/** The input that has the focus. */
const INPUT = 1;

type Listeners<Event> = Record<string, (event: { nativeEvent: Event }) => void>;
const listenersOf = <Event,>(handler: unknown) =>
  (handler as { workletEventHandler: { listeners: Listeners<Event> } }).workletEventHandler.listeners;

/** Hands each movement to a handler of Reanimated's, as the native view would. */
const tellMovements = (handler: unknown) => {
  const listeners = listenersOf<NativeEvent>(handler);
  return subscribeToKeyboard((height) => {
    const nativeEvent = { height, progress: height > 0 ? 1 : 0, duration: KEYBOARD_DURATION, target: INPUT };
    listeners.onKeyboardMoveStart?.({ nativeEvent });
    setTimeout(() => {
      listeners.onKeyboardMove?.({ nativeEvent });
      listeners.onKeyboardMoveEnd?.({ nativeEvent });
    }, KEYBOARD_DURATION);
  });
};

const subscribeToFocus = (focused: (input: Element) => void) => {
  const listener = ({ target }: FocusEvent) => target instanceof Element && focused(target);
  document.addEventListener('focusin', listener, true); // before the keyboard comes
  return () => document.removeEventListener('focusin', listener, true);
};

const tellSelection = (handler: unknown) =>
  subscribeToFocus((input) => {
    const end = { x: 0, y: input.clientHeight, position: 0 };
    const nativeEvent = { target: INPUT, selection: { start: end, end } };
    listenersOf<FocusedInputSelectionChangedEvent>(handler).onFocusedInputSelectionChanged?.({ nativeEvent });
  });

const scrollerOf = (element: Element): Element | null => {
  const { parentElement: parent } = element;
  return parent && !/auto|scroll/.test(getComputedStyle(parent).overflowY) ? scrollerOf(parent) : parent;
};

/** Lets the scroller of the focused input scroll further: a browser's knows no inset. */
const insetScroller = () => {
  let content: HTMLElement | undefined;
  return subscribeToKeyboard((size) => {
    const input = document.activeElement?.closest('[role="dialog"]') ? null : document.activeElement; // drawers rise by themselves
    if (size > 0 && input) content = scrollerOf(input)?.firstElementChild as HTMLElement | undefined;
    if (content) content.style.marginBottom = `${size}px`;
  });
};

interface ScrollHandler {
  listeners: Listeners<Pick<NativeScrollEvent, 'contentOffset' | 'layoutMeasurement' | 'contentSize'>>;
  registerForEvents: (scroller: Element) => void;
}

/** Where a page has been scrolled to: in a browser, Reanimated registers handlers without ever calling them. */
const tellScrolling = (handler: ScrollHandler) => {
  const handlers = Object.getPrototypeOf(handler) as ScrollHandler;
  handlers.registerForEvents = function registerForEvents(scroller) {
    const tell = () =>
      this.listeners.onScroll?.({
        nativeEvent: {
          contentOffset: { x: scroller.scrollLeft, y: scroller.scrollTop },
          layoutMeasurement: { width: scroller.clientWidth, height: scroller.clientHeight },
          contentSize: { width: scroller.scrollWidth, height: scroller.scrollHeight },
        },
      });
    scroller.addEventListener('scroll', tell);
  };
};

const layoutOf = (input: Element): FocusedInputLayoutChangedEvent => {
  const { x, y, width, height } = input.getBoundingClientRect();
  const scroller = scrollerOf(input);
  const contentY = scroller ? y - scroller.getBoundingClientRect().y + scroller.scrollTop : 0;
  const layout = { x, y, width, height, absoluteX: x, absoluteY: y, contentX: 0, contentY };
  return { target: INPUT, parentScrollViewTarget: scroller as unknown as number, layout }; // an element is its own tag here
};

export const KeyboardProvider = ({ children }: { children: ReactNode }) => {
  const [enabled, setEnabled] = useState(true);
  const [animated] = useState(() => ({ progress: new Animated.Value(0), height: new Animated.Value(0) }));
  const progress = useSharedValue(0);
  const height = useSharedValue(0);
  const layout = useSharedValue<FocusedInputLayoutChangedEvent | null>(null);

  const { workletEventHandler } = useEvent(noop) as unknown as { workletEventHandler: ScrollHandler };
  useLayoutEffect(() => tellScrolling(workletEventHandler), [workletEventHandler]); // before a page registers its own
  useEffect(insetScroller, []);
  useEffect(() => subscribeToFocus((input) => layout.set(layoutOf(input))), [layout]);
  useEffect(
    () =>
      subscribeToKeyboard((size) => {
        const timing = { duration: KEYBOARD_DURATION };
        const share = size > 0 ? 1 : 0;
        progress.set(withTiming(share, timing));
        height.set(withTiming(-size, timing));
        Animated.timing(animated.progress, { toValue: share, ...timing, useNativeDriver: false }).start();
        Animated.timing(animated.height, { toValue: -size, ...timing, useNativeDriver: false }).start();
      }),
    [animated, progress, height],
  );
  const context = useMemo(
    () => ({
      enabled,
      setEnabled,
      animated: { progress: animated.progress, height: Animated.multiply(animated.height, 1) },
      reanimated: { progress, height },
      layout,
      update: async () => undefined,
      setKeyboardHandlers: tellMovements,
      setInputHandlers: tellSelection,
    }),
    [enabled, animated, progress, height, layout],
  );
  return <KeyboardContext.Provider value={context}>{children}</KeyboardContext.Provider>;
};
