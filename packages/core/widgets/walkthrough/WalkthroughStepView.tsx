import { Box, type BoxHandle, number, type StyleRecord, useSafeAreaInsets } from '@component-factory/base';
import { CoachMark } from '@component-factory/components';
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { cardTop } from './cardTop.ts';
import { Fade } from './Fade.tsx';
import { Still } from './Still.tsx';
import { type Target, useTarget } from './useTarget.ts';
import type { WalkthroughStep } from './WalkthroughStep.ts';

type WalkthroughStepViewProps = {
  step: WalkthroughStep;
  /** What the tour covers. */
  frame: RefObject<BoxHandle | null>;
  isLeaving: boolean;
  /** Its card can be read. */
  onShown: () => void;
  onClose?: () => void;
  onPressOutside?: () => void;
};

const GAP = 12;
/** What a card leaves free of the window's width. */
const MARGINS = 30;
const CARD_DELAY = 200;
const CARD_FADE = 200;

/** The placements that put the card below its target, with the arrow's name for each. */
const BELOW = { top: 'top', 'top-start': 'topStart', 'top-end': 'topEnd' } as const;
const isBelow = (placement: WalkthroughStep['placement']): placement is keyof typeof BELOW => placement !== undefined && placement in BELOW;

const Spotlight = ({ element, highlightProps, target, onPress }: WalkthroughStep & { target?: Target; onPress?: () => void }) => {
  const column: StyleRecord = { position: 'absolute', flexDirection: 'column' };
  const copy = element && <Still>{element}</Still>;
  if (highlightProps) {
    return (
      <Box styles={{ ...column, ...highlightProps }} onPress={onPress}>
        {copy}
      </Box>
    );
  }
  return (
    target &&
    copy && (
      <Box styles={column} style={target}>
        {copy}
      </Box>
    )
  );
};

/** A step's target in the light, and its card. */
export const WalkthroughStepView = ({ step, frame, isLeaving, onShown, onClose, onPressOutside }: WalkthroughStepViewProps) => {
  const { title, description, leftButton, rightButton, highlightProps, placement, coachMarkProps = {} } = step;
  const { styles: fixed = {}, hideArrow = false, indexLabel } = coachMarkProps;
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const found = useTarget(step, frame);
  const target = highlightProps ? undefined : found?.target;
  const [cardHeight, setCardHeight] = useState(0);
  const isVisible = found !== undefined && cardHeight > 0 && !isLeaving;
  const tellShown = useEffectEvent(onShown);
  useEffect(() => {
    if (!isVisible) return undefined;
    const timer = setTimeout(() => tellShown(), CARD_DELAY + CARD_FADE);
    return () => clearTimeout(timer);
  }, [isVisible]);

  const width = number(fixed.width, window.width - MARGINS);
  const left = fixed.right === undefined ? number(fixed.left, (window.width - width) / 2) : window.width - number(fixed.right) - width;
  const top = cardTop({
    top: fixed.top === undefined ? undefined : number(fixed.top),
    target,
    isBelow: isBelow(placement),
    gap: step.defaultTopMargin ?? GAP,
    cardHeight,
    screen: { height: window.height, top: insets.top, bottom: insets.bottom },
  });
  const isOnItsSide = !target || top > target.top === isBelow(placement);
  const arrow = isBelow(placement) ? BELOW[placement] : placement;
  return (
    <>
      <Fade isVisible={isVisible} style={StyleSheet.absoluteFill}>
        <Spotlight {...step} target={target} onPress={onPressOutside} />
      </Fade>
      <Fade isVisible={isVisible} delay={CARD_DELAY} duration={CARD_FADE} style={{ position: 'absolute', width, left, top }}>
        <Box styles={{ flexDirection: 'column', width: '100%' }} onLayoutChanged={({ height }) => setCardHeight(height)}>
          <CoachMark
            width="100%"
            title={title}
            description={description}
            indexLabel={indexLabel}
            arrowPlacement={hideArrow || !isOnItsSide ? undefined : arrow}
            leftButton={leftButton}
            rightButton={rightButton}
            onCloseButtonPress={onClose}
          />
        </Box>
      </Fade>
    </>
  );
};
