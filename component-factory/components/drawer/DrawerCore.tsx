import {
  absoluteFillStyle,
  Box,
  type Dialog,
  Portal,
  type SpringConfig,
  type SpringValue,
  useHandler,
  useSpringAction,
  useSpringValue,
} from '@component-factory/base';
import { clamp } from 'es-toolkit';
import {
  createContext,
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import { Overlay, type OverlayProps } from '#overlay/index.ts';
import { DrawerProvider } from './DrawerContext.ts';
import { hideSpringConfig, LEAVING_SPEED, SPRING_CONFIG } from './reach.ts';
import { type DrawerPosition, SIDES } from './sides.ts';

export type DrawerStatus = 'expanding' | 'adjusting' | 'open' | 'collapsing' | 'closed';
export type DrawerHandle = { hide: () => void };

export type DrawerCoreProps = {
  visible?: boolean;
  /** How far it reaches into the screen; without one it waits outside. */
  size?: number;
  position?: DrawerPosition;
  zIndex?: number;
  /** Lies behind the drawer and fades with it. */
  overlay?: OverlayProps;
  /** How a screen reader meets it. */
  dialog?: Dialog;
  onStatusChange?: (status: DrawerStatus) => void;
  /** Called for the system's back button, which otherwise hides the drawer. */
  onCloseRequest?: () => void;
  ref?: Ref<DrawerHandle>;
  children?: ReactNode;
};

type Move = { to: number; status: DrawerStatus; config?: SpringConfig };
type Frame = {
  /** How far the drawer reaches into the screen. */
  reach: SpringValue;
  move: (move: Move) => void;
  /** The finger moves it, at this speed in pixels per millisecond. */
  follow: (speed: number) => void;
};

const FrameContext = createContext<Frame | undefined>(undefined);

export const useDrawerFrame = (): Frame => {
  const frame = use(FrameContext);
  if (!frame) throw new Error('A handle can move a drawer only from inside.');
  return frame;
};

const FADE = { duration: 280, essential: true };
const DIALOG: Dialog = {};
/** A screen reader leaves a drawer by the system's own gesture. */
const UNREAD: OverlayProps = { 'aria-hidden': true, native: { attributes: { tabIndex: -1 } } };

/** The frame that brings a drawer in from an edge of the screen, and away. */
export const DrawerCore = ({
  visible = false,
  size = 0,
  position = 'bottom',
  zIndex = 9999,
  overlay,
  dialog = DIALOG,
  onStatusChange,
  onCloseRequest,
  ref,
  children,
}: DrawerCoreProps) => {
  const [wasVisible, setWasVisible] = useState(false);
  const [isShown, setIsShown] = useState(false);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setIsShown(true); // until it has gone
  }
  const isStill = useReducedMotion();
  const reach = useSpringValue(0);
  const veil = useSpringAction({ config: FADE, configMode: 'timeBased' });
  const fastest = useRef(LEAVING_SPEED.lowest);

  const arrive = (to: number) => {
    if (to > 0) return onStatusChange?.('open');
    fastest.current = LEAVING_SPEED.lowest;
    setIsShown(false);
    return onStatusChange?.('closed');
  };
  const move = useHandler(({ to, status, config = SPRING_CONFIG }: Move) => {
    onStatusChange?.(status);
    const isLeaving = to <= 0;
    const fade = veil.start(isLeaving ? 0 : 1);
    const run = () => void reach.start({ to, config, immediate: isStill, onRest: () => arrive(to) });
    if (isStill && isLeaving) void fade.then(({ finished }) => finished && run());
    else run();
  });
  const hide = useHandler(() => {
    const speed = clamp(fastest.current, LEAVING_SPEED.lowest, LEAVING_SPEED.highest);
    if (isShown) move({ to: 0, status: 'collapsing', config: hideSpringConfig(speed) });
  });
  useImperativeHandle(ref, () => ({ hide }), [hide]);

  const followOwner = useEffectEvent(() => {
    if (!visible) hide();
    else if (size > 0) move({ to: size, status: 'expanding' });
  });
  useEffect(() => followOwner(), [visible, size]);

  const follow = useHandler((speed: number) => {
    fastest.current = Math.max(fastest.current, speed);
    onStatusChange?.('adjusting');
  });
  const frame = useMemo(() => ({ reach, move, follow }), [reach, move, follow]);
  const { axis, inwards, outside } = SIDES[position];
  const closeByButton = onCloseRequest ?? hide;
  return (
    <Portal
      visible={isShown || veil.signal}
      elevation={zIndex}
      dialog={dialog}
      onCloseRequest={visible && isShown ? closeByButton : undefined}
    >
      <Box styles={{ ...absoluteFillStyle, overflow: 'hidden' }} pointerEvents={visible ? 'box-none' : 'none'}>
        {overlay && (
          <Box.Animated styles={absoluteFillStyle} style={{ opacity: veil.source }}>
            <Overlay zIndex={0} {...UNREAD} {...overlay} />
          </Box.Animated>
        )}
        <Box.Animated
          styles={{ position: 'absolute', ...outside }}
          style={{ opacity: isStill ? veil.source : 1, transform: [{ [axis]: reach.to([0, 1], [0, inwards]) }] }}
        >
          <FrameContext value={frame}>
            <DrawerProvider value={{ visible: isShown }}>{children}</DrawerProvider>
          </FrameContext>
        </Box.Animated>
      </Box>
    </Portal>
  );
};
