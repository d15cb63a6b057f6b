import { Box, type SpringConfig, type StyleRecord, useSpringValueReaction } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import { AnimatedPortal, type AnimatedPortalProps } from './AnimatedPortal.tsx';

/** From hidden to shown. */
type Pose<T = number> = { from: T; to: T };
type Point = { x: number; y: number };

export type BaseModalProps = Omit<AnimatedPortalProps, 'animation'> & {
  /** Lies in the modal's layer behind the content if its z-order is lower. */
  externalBackdrop?: ReactNode;
  opacity?: Pose;
  scale?: Pose;
  translate?: Pose<Point>;
  springConfig?: SpringConfig;
  zIndex?: number;
};

const SHOWN: Pose = { from: 0, to: 1 };
const STILL: Pose = { from: 1, to: 1 };
const IN_PLACE: Pose<Point> = { from: { x: 0, y: 0 }, to: { x: 0, y: 0 } };

const layer = (zIndex: number): StyleRecord => ({
  flex: 1,
  zIndex,
  justifyContent: 'center',
  alignItems: 'center',
  position: 'absolute',
  top: 0,
  left: 0,
  bottom: 0,
  right: 0,
});

/** The bare frame of a modal: a layer over the screen that fades, with its content in the middle. */
export const BaseModal = ({
  visible,
  children,
  externalBackdrop,
  opacity = SHOWN,
  scale = STILL,
  translate = IN_PLACE,
  springConfig: config,
  zIndex = 100,
  portalProps,
  ...props
}: BaseModalProps) => {
  const isStill = useReducedMotion();
  const side = visible || isStill ? 'to' : 'from';
  const scaling = useSpringValueReaction(scale[side], { config });
  const translateX = useSpringValueReaction(translate[side].x, { config });
  const translateY = useSpringValueReaction(translate[side].y, { config });
  return (
    <AnimatedPortal
      visible={visible}
      animation={{ opacity: { values: { idle: opacity.from, active: opacity.to } } }}
      styles={layer(zIndex)}
      portalProps={{ elevation: zIndex, dialog: {}, ...portalProps }}
      {...props}
    >
      <Box.Animated styles={{ position: 'absolute', zIndex }} style={{ transform: [{ translateX }, { translateY }, { scale: scaling }] }}>
        {children}
      </Box.Animated>
      {externalBackdrop}
    </AnimatedPortal>
  );
};
