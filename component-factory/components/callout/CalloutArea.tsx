/*
 * Draws the overlay, a copy of the highlighted element and the balloon inside the callout's layer.
 * Measuring goes in order: first the element behind `boxRef`, then the balloon, and from both
 * `balloonTop` gets a position on the screen. The layer's own origin is subtracted from positions
 * before they become styles. The step flags only set what is mounted and which values the
 * animations head for; closing itself is left to the owner through `onCloseRequest`.
 */
import {
  absoluteFillStyle,
  Box,
  type BoxHandle,
  type CalloutRecord,
  DoubleTapCover,
  pxToNumber,
  useBoxMeasurements,
  useLayerOrigin,
  useSafeAreaInsets,
  useScreenDimensions,
} from '@component-factory/base';
import type { ReactNode, RefObject } from 'react';
import { Animation, type AnimationEasing } from '#animation/index.ts';
import { Overlay, type OverlayProps } from '#overlay/index.ts';
import { balloonTop } from './balloonTop.ts';

type Strategy = NonNullable<Parameters<typeof useBoxMeasurements>[0]>['strategy'];

export type CalloutAreaProps = {
  /** The element that the callout is about. */
  boxRef: RefObject<BoxHandle | null>;
  /** Its copy, which is drawn over it. */
  highlightElement: ReactNode;
  /** Between the element and the balloon. */
  balloonGap?: number | `${number}px`;
  /**
   * When false, a press on the overlay isn't passed to `onCloseRequest`.
   */
  closeOnPressOutside?: boolean;
  /**
   * Replaces the blurred default as a whole, so own properties lose the blur unless they set it.
   * They are spread last and can also override the overlay's `zIndex` and `onPress`.
   */
  overlayProps?: OverlayProps;
  measurementStrategies?: { anchor?: Strategy; content?: Strategy };
  /** Of the area that the balloon keeps to; else the screen's. */
  windowHeight?: number;
  onCloseRequest?: () => void;
  /** What the balloon holds. */
  children?: ReactNode;
};

/**
 * The y values lie outside 0 to 1, so the scale dips below its start and overshoots its target
 * before it settles.
 */
const OVERSHOOT: AnimationEasing = { easingType: 'bezier', value: { x1: 0.68, y1: -0.6, x2: 0.32, y2: 1.6 } };
const BLURRED: OverlayProps = { blur: true };

/**
 * `isShown` comes only together with `isHighlighted`, half a duration after it. Both turn false as
 * soon as `visible` does, while the layer stays mounted for the fade.
 */
type Steps = { visible: boolean; isHighlighted: boolean; isShown: boolean };

/** What an open callout covers the screen with. */
export const CalloutArea = ({
  animation: { overlay, contentArea },
  visible,
  isHighlighted,
  isShown,
  boxRef,
  highlightElement,
  balloonGap = 0,
  closeOnPressOutside = true,
  overlayProps = BLURRED,
  measurementStrategies,
  windowHeight,
  onCloseRequest,
  children,
}: CalloutAreaProps & Steps & { animation: CalloutRecord['animation'] }) => {
  const origin = useLayerOrigin();
  const insets = useSafeAreaInsets();
  const screen = useScreenDimensions();
  const height = windowHeight ?? screen.height;
  // Measured again on opening and closing and when the screen's width or the height in use
  // changes, as the element may have moved by then.
  const { dimensions: anchor } = useBoxMeasurements({
    ref: boxRef,
    strategy: measurementStrategies?.anchor ?? 'measureInLayout',
    measurementConfig: { ignoreScrollValues: true },
    deps: [visible, screen.width, height],
  });
  // Depends on `anchor`, so that a new place of the element also renews the balloon's
  // measurements.
  const { ref: balloonRef, dimensions: balloon } = useBoxMeasurements({ strategy: measurementStrategies?.content, deps: [anchor] });

  const target = isShown ? 1 : 0;
  const client = { width: screen.width, height, insets };
  // Without an anchor or balloon dimensions there is no number, and the balloon stays at opacity 0
  // instead of flashing in the wrong place. An anchor at 400, 40 high, with a gap of 8 and room
  // below gives 448; a layer that begins at 50 turns this into a style of 398.
  const top = anchor && balloon?.height && balloonTop({ anchor, height: balloon.height, client, gap: pxToNumber(balloonGap) });
  return (
    <Box styles={absoluteFillStyle} style={{ pointerEvents: visible ? 'auto' : 'none' }}>
      <Animation generic={{ opacity: { value: target, duration: overlay.duration } }} styles={absoluteFillStyle}>
        <Overlay zIndex={0} onPress={closeOnPressOutside ? onCloseRequest : undefined} {...overlayProps} />
      </Animation>
      {isHighlighted && anchor && (
        <Box
          styles={{ position: 'absolute', flexDirection: 'column' }}
          style={{ top: anchor.y - origin.y, left: anchor.x - origin.x, width: anchor.width, height: anchor.height }}
        >
          {highlightElement}
          <DoubleTapCover />
        </Box>
      )}
      <Box
        ref={balloonRef}
        styles={{ position: 'absolute', flexDirection: 'column', width: '100%' }}
        style={typeof top === 'number' ? { top: top - origin.y } : { opacity: 0 }}
      >
        <Animation
          generic={{ opacity: { value: target, duration: contentArea.opacity.duration } }}
          transform={{ scale: { value: isShown ? 1 : 0.5, duration: contentArea.scaleY.duration, easing: OVERSHOOT } }}
        >
          {children}
        </Animation>
      </Box>
    </Box>
  );
};
