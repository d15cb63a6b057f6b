import {
  absoluteFillStyle,
  Box,
  Portal,
  type Shown,
  type SpringValue,
  type StyleRecord,
  toBinary,
  useSpringAction,
  useValueChangeReaction,
} from '@component-factory/base';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import { usePressAfterOpening } from '#overlay/index.ts';

export type ModalHandle = {
  /** At once with `immediate`; by default as the modal's `animated` says. */
  show: (immediate?: boolean) => void;
  hide: (immediate?: boolean) => void;
};

export type ModalProps = {
  visible?: boolean;
  animated?: boolean;
  /** For web pages only: a phone has nothing to hold still behind it. */
  lockScroll?: boolean;
  /** The backdrop's, from 0 to 1. */
  overlayOpacity?: number;
  /** As `overlayOpacity`, where that is absent. */
  backdropOpacity?: number;
  /** Its place among the layers; `elevation` wins. */
  zIndex?: number;
  elevation?: number;
  /** Whether the customer can close it by a press beside it or by the back button. */
  dismissible?: boolean;
  /** Another backdrop; without a result there is the usual one. */
  renderBackdrop?: (backdrop: { animationValue: SpringValue; styles: StyleRecord }) => ReactNode;
  onShow?: () => void;
  /** It has gone. */
  onHide?: () => void;
  ref?: Ref<ModalHandle>;
  children?: ReactNode;
};

const CENTERED = { alignItems: 'center', justifyContent: 'center' } as const;

/** Shows its content in the middle of the screen, over all the rest. */
export const Modal = ({
  visible = false,
  animated = true,
  backdropOpacity = 0.5,
  overlayOpacity = backdropOpacity,
  zIndex = 1000,
  elevation = zIndex,
  dismissible = true,
  renderBackdrop,
  onShow,
  onHide,
  ref,
  children,
}: ModalProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const wasShown = useRef(false);
  const isCalm = useReducedMotion();
  const { source, signal, start } = useSpringAction({
    config: { essential: true },
    onStart: (target) => {
      if (target === 0) return;
      wasShown.current = true;
      onShow?.();
    },
    onRest: (target) => {
      if (target === 1 || !wasShown.current) return; // told already: the owner follows with `visible`
      wasShown.current = false;
      onHide?.();
    },
  });
  const move = (target: Shown, immediate = !animated) => {
    setIsOpen(target === 1);
    void start(target, immediate);
  };
  const dismiss = () => dismissible && move(0);
  const pressBeside = usePressAfterOpening(isOpen, dismiss);

  useValueChangeReaction(visible, (shown, before) => (shown || before) && move(toBinary(shown)), { onMount: true });
  useImperativeHandle(ref, () => ({ show: (immediate) => move(1, immediate), hide: (immediate) => move(0, immediate) }));

  const scale = source.to([0, 1], [isCalm ? 1 : 0.9, 1], 'clamp');
  const styles: StyleRecord = { ...absoluteFillStyle, zIndex: zIndex + 1 };
  return (
    <Portal visible={signal} elevation={elevation} isLeaving={!isOpen} onCloseRequest={isOpen ? dismiss : undefined} dialog={{}}>
      <Box styles={{ ...absoluteFillStyle, ...CENTERED, pointerEvents: isOpen ? 'auto' : 'none' }}>
        {renderBackdrop?.({ animationValue: source, styles }) || (
          <Box.Animated
            testID="modal-backdrop"
            onPress={pressBeside}
            accessibility={{ native: { accessible: false } }}
            styles={styles}
            sx={{ bg: (withAlpha) => withAlpha('color_01.500', overlayOpacity) }}
            style={{ opacity: source }}
          />
        )}
        <Box.Animated styles={{ ...CENTERED, zIndex: zIndex + 2 }} style={{ opacity: source, transform: [{ scale }] }}>
          {children}
        </Box.Animated>
      </Box>
    </Portal>
  );
};
