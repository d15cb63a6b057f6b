import {
  type AnimatedStyle,
  Portal,
  type RunResult,
  type SpringValue,
  type StyleRecord,
  type Sx,
  toBinary,
  useSpringValue,
  useValueChangeReaction,
  View,
} from '@component-factory/base';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';

type Range = { values: { idle: number; active: number } };

/** What changes between hidden (`idle`) and shown (`active`). */
export type PortalAnimation = { opacity?: Range; transform?: { x?: Range; y?: Range } };

export type PortalEvents = {
  /** Told whether anything was to be seen at that moment. */
  onStart?: (isShown: boolean) => void;
  onPause?: (isShown: boolean) => void;
  onResume?: (isShown: boolean) => void;
  /** Told whether it came to rest shown. */
  onEnd?: (isShown: boolean) => void;
};

export type AnimatedPortalProps = {
  visible: boolean;
  animation?: PortalAnimation;
  styles?: StyleRecord;
  nativeStyles?: StyleRecord;
  webStyles?: StyleRecord;
  sx?: Sx;
  portalProps?: Omit<ComponentProps<typeof Portal>, 'visible' | 'children'>;
  events?: PortalEvents;
  /** The content was mounted. */
  onShow?: () => void;
  /** The content was removed. */
  onHide?: () => void;
  onVisibilityChange?: (isMounted: boolean) => void;
  children?: ReactNode;
};

const FADE: PortalAnimation = { opacity: { values: { idle: 0, active: 1 } } };
/** Those who want less motion still see it fade, in its place. */
const SPRING = { tension: 260, friction: 32, mass: 1, essential: true };

const animatedStyle = (progress: SpringValue, { opacity, transform: { x, y } = {} }: PortalAnimation): AnimatedStyle => {
  const follow = ({ values: { idle, active } }: Range) => progress.to([0, 1], [idle, active], 'clamp');
  return {
    opacity: opacity ? follow(opacity) : 1,
    transform: [...(x ? [{ translateX: follow(x) }] : []), ...(y ? [{ translateY: follow(y) }] : [])],
  };
};

const report = (handler?: (isShown: boolean) => void) => handler && ((run: RunResult) => handler(run.value !== 0));

/** Shows its content above the screen, and keeps it there until it has gone. */
export const AnimatedPortal = ({
  visible,
  animation = FADE,
  styles,
  nativeStyles,
  webStyles,
  sx,
  portalProps,
  events,
  onShow,
  onHide,
  onVisibilityChange,
  children,
}: AnimatedPortalProps) => {
  const progress = useSpringValue(toBinary(visible), { config: SPRING });
  const [isKept, setIsKept] = useState(visible);
  const isMounted = visible || isKept;
  const { opacity, transform } = animation;
  const moves = useReducedMotion() ? { opacity } : { opacity, transform };

  useValueChangeReaction(isMounted, () => {
    if (isMounted) onShow?.();
    else onHide?.();
    onVisibilityChange?.(isMounted);
  });
  useValueChangeReaction(visible, () => {
    if (visible) setIsKept(true); // until it has faded out
    void progress.start({
      to: toBinary(visible),
      onStart: report(events?.onStart),
      onPause: report(events?.onPause),
      onResume: report(events?.onResume),
      onRest: () => {
        if (!visible) setIsKept(false);
        events?.onEnd?.(visible);
      },
    });
  });

  return (
    <Portal {...portalProps} visible={isMounted} isLeaving={!visible} onCloseRequest={visible ? portalProps?.onCloseRequest : undefined}>
      <View.Animated
        styles={styles}
        sx={sx}
        native={{ styles: nativeStyles }}
        web={{ styles: webStyles }}
        style={{ ...animatedStyle(progress, moves), pointerEvents: visible ? 'auto' : 'none' }}
      >
        {children}
      </View.Animated>
    </Portal>
  );
};
