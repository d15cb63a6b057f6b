import {
  type AnimatedStyle,
  createRubberband,
  type ElementSizeKey,
  useElementSize,
  useSpringAction,
  useSpringValueReaction,
  useSpringValue,
} from '@component-factory/base';
import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ToastProps } from './types.ts';

const SPRING = { tension: 260, friction: 32, mass: 1 };
const HELD_SCALE = 1.04;
const FAR = 2000;
/** How far each edge is from the toast: the sign of a swipe towards it. */
const EDGE = { top: -1, bottom: 1 } as const;

type Motion = Pick<ToastProps, 'placement'> & {
  isVisible: boolean;
  isHeld: boolean;
  offset?: ElementSizeKey;
  onSwipeAway: () => void;
  /** It has slid out. */
  onSwipedAway?: () => void;
};

/** Slides a toast in from its edge, lets it follow the finger and tells when it is swiped away. */
export const useToastMotion = ({ isVisible, isHeld, placement, offset = 'large', onSwipeAway, onSwipedAway }: Motion) => {
  const vertical = placement?.vertical ?? 'top';
  const sign = EDGE[vertical];
  const gap = useElementSize(offset).container;
  const height = useRef(0);
  const tellGone = useRef<() => void>(undefined);
  const onRest = () => {
    tellGone.current?.();
    tellGone.current = undefined;
  };
  const { source: shown, signal: isDrawn, start } = useSpringAction({ config: SPRING, onRest });
  const drag = useSpringValue(0, { config: SPRING });
  const scale = useSpringValueReaction(isHeld ? HELD_SCALE : 1, { config: SPRING });

  useEffect(() => {
    void start(isVisible ? 1 : 0);
    void drag.start({ to: 0 });
  }, [isVisible, start, drag]);

  const pull = createRubberband(sign < 0 ? [-FAR, 0] : [0, FAR]);
  const style: AnimatedStyle = {
    opacity: shown,
    transform: [
      { translateY: shown.to([0, 1], [`${100 * sign}%`, '0%']) },
      { translateY: shown.to([0, 1], [gap * sign, 0]) },
      { translateY: drag },
      { scale },
    ],
  };
  return {
    isDrawn,
    styles: { [vertical]: gap },
    style,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      height.current = nativeEvent.layout.height;
    },
    pan: {
      onUpdate: ({ translationY }: { translationY: number }) => void drag.start({ to: pull(translationY), immediate: true }),
      onEnd: ({ translationY }: { translationY: number }) => {
        if (translationY * sign <= height.current / 3) return void drag.start({ to: 0 });
        tellGone.current = onSwipedAway;
        return onSwipeAway();
      },
    },
  };
};
