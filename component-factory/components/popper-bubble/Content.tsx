import {
  absoluteFillStyle,
  Box,
  type BoxHandle,
  type StyleRecord,
  toLayoutRecord,
  useBoxMeasurements,
  useLayerOrigin,
  useSafeAreaInsets,
  useScreenDimensions,
} from '@component-factory/base';
import { type ReactNode, type RefObject, useState } from 'react';
import { Animation } from '#animation/index.ts';
import type { Side } from '#popper/geometry.ts';
import {
  type Distances,
  EDGE,
  getArrowStylesBox,
  getArrowStylesInnerBox,
  getPositions,
  handleAutoPlacement,
  type PopperPlacement,
  sideOf,
} from './positions.ts';

export type ContentProps = Distances & {
  anchorRef: RefObject<BoxHandle | null>;
  placement: PopperPlacement;
  /** Looks for another placement where the wanted one doesn't fit. */
  allowedAutoPlacements: boolean;
  /** `content` is drawn pointing up; `arrowOffset` is the room that it takes. */
  arrow?: { content: ReactNode; arrowOffset?: number };
  animation?: { type: 'fade-in-out'; duration: number };
  measurementConfig?: Parameters<BoxHandle['measureInLayout']>[0];
  position?: StyleRecord['position'];
  isShown: boolean;
  children?: ReactNode;
};

const UNKNOWN = toLayoutRecord({ x: 0, y: 0, width: 0, height: 0 });
const SHRINKING = { flexDirection: 'column', flexShrink: 1 } as const;

const TOWARDS_ANCHOR = {
  bottom: 'paddingTop',
  top: 'paddingBottom',
  left: 'paddingRight',
  right: 'paddingLeft',
} as const satisfies Record<Side, string>;

/** The bubble itself. It is seen as soon as its place beside the anchor is known. */
export const Content = ({
  anchorRef,
  placement: preferred,
  allowedAutoPlacements,
  arrow,
  animation,
  measurementConfig,
  position = 'absolute',
  isShown,
  children,
  ...distances
}: ContentProps) => {
  const origin = useLayerOrigin();
  const insets = useSafeAreaInsets();
  const { width, height } = useScreenDimensions();
  const { dimensions: anchor } = useBoxMeasurements({
    ref: anchorRef,
    strategy: 'measureInLayout',
    measurementConfig,
    deps: [width, height],
  });
  const [popper, setPopper] = useState(UNKNOWN);
  const [arrowBox, setArrowBox] = useState(UNKNOWN);

  const measurements = { anchor: anchor ? toLayoutRecord(anchor) : UNKNOWN, popper, arrow: arrowBox };
  const surroundings = { ...distances, measurements, client: { width, height, insets } };
  const placement = allowedAutoPlacements ? handleAutoPlacement(preferred, surroundings) : preferred;
  const { top, left } = getPositions(placement, surroundings);
  const isPlaced = anchor !== undefined && popper !== UNKNOWN;
  return (
    <Box
      onLayoutChanged={(layout) => setPopper(toLayoutRecord(layout))}
      styles={{ position, flexDirection: 'column' }}
      style={{
        top: top - origin.y,
        left: left - origin.x,
        maxWidth: width - 2 * EDGE,
        maxHeight: height - insets.top - insets.bottom,
        opacity: isPlaced ? 1 : 0,
      }}
    >
      <Animation
        generic={animation && { opacity: { value: isShown ? 1 : 0, duration: animation.duration } }}
        styles={{ ...SHRINKING, [TOWARDS_ANCHOR[sideOf(placement)]]: arrow?.arrowOffset }}
      >
        {arrow && (
          <Box
            onLayoutChanged={(layout) => setArrowBox(toLayoutRecord(layout))}
            styles={{ position: 'absolute' }}
            style={{ ...getArrowStylesBox(placement, surroundings), opacity: arrowBox === UNKNOWN ? 0 : 1 }}
          >
            <Box style={getArrowStylesInnerBox(placement)}>{arrow.content}</Box>
          </Box>
        )}
        {children}
      </Animation>
      {/* A closing bubble takes no second press. */}
      {!isShown && <Box collapsable={false} styles={absoluteFillStyle} />}
    </Box>
  );
};
