import {
  hasEntries,
  toBinary,
  untilMounted,
  useHandler,
  useSafeAreaInsets,
  useScreenDimensions,
  useScreenDimensionsSubscription,
  useSpringPopup,
  wait,
} from '@component-factory/base';
import { useImperativeHandle, useMemo, useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import { animatedStyles } from './animatedStyles.ts';
import { arrowPositions, locateAnchor, nextPlacement, popperPositions, type PopperMeasurements } from './geometry.ts';
import type { Middleware, PopperEngine, PopperHandle, PopperOptions } from './types.ts';
import { useMeasures } from './useMeasures.ts';

/** How long a screen must have kept its new size. */
const autoAdjustmentsResponsivenessToDebounceTimeMap = { fast: 50, slow: 300 };
/** The popup's layout is known by then. */
const LAYOUT_TIME = 50;
const LONGEST_WAIT = 500;
const FADE = { essential: true };

const processMiddleware = (isVisible: boolean, measurements: PopperMeasurements, middleware: readonly Middleware[]) =>
  middleware.reduce((adjusted, adjust) => {
    const next = adjust({ isVisible, measurements: adjusted });
    return hasEntries(next) ? next : measurements;
  }, measurements);

/** The behaviour of every popper: shows and hides it, and finds its place beside the anchor. It draws nothing. */
export const usePopperEngine = ({
  ref,
  visible,
  gap,
  overflowGap,
  boundaryGap,
  boundaryThreshold,
  onContextChange,
  autoAdjustmentsResponsiveness,
  animationPresets,
  positionStrategy,
  delayPopup,
  delayBackdrop,
  hideDelay,
  anchorRef,
  anchorCoordinates,
  middleware = [],
  onAnimationStart,
  ...wishes
}: PopperOptions): PopperEngine => {
  const { refs, measurements: measured, measureAnchor } = useMeasures({ anchorRef, anchorCoordinates });
  const [isLeaving, setIsLeaving] = useState(false);
  const popup = useSpringPopup({
    visible,
    immediate: animationPresets === 'off',
    config: FADE,
    configMode: 'timeBased',
    delay: delayPopup,
    delayBackdrop,
    hideDelay,
    onChange: onAnimationStart,
    onBeforeStart: async (target) => {
      setIsLeaving(target === 0);
      if (target === 0) return;
      const ready = Promise.all([measureAnchor(), untilMounted(refs.popperRef)]);
      await Promise.race([ready, wait(LONGEST_WAIT)]); // an element that goes away never answers
      await wait(LAYOUT_TIME);
    },
  });
  const { visibilitySignal, onRestIsVisible, value, valueBackdrop, start, close } = popup;

  useScreenDimensionsSubscription({
    enabled: onRestIsVisible && onContextChange !== 'noop',
    debounceTime: autoAdjustmentsResponsivenessToDebounceTimeMap[autoAdjustmentsResponsiveness],
    callback: () => (onContextChange === 'close' ? close() : void measureAnchor()),
  });

  const client = { ...useScreenDimensions(), insets: useSafeAreaInsets() };
  const measurements = processMiddleware(visibilitySignal, measured, middleware);
  const { anchor, popper } = measurements;
  const needed = boundaryThreshold ? { width: boundaryThreshold, height: boundaryThreshold } : popper;
  const location = locateAnchor({ anchor, popper: needed, client, room: boundaryGap + gap });
  const placement = nextPlacement({ location, ...wishes });
  const position = popperPositions({ measurements, client, gap, overflowGap, boundaryGap, positionStrategy })(placement);
  const arrow = arrowPositions({ measurements, overflowGap, adjustments: position.indicatorAdjustments })(placement);

  const isVisible = useHandler(() => onRestIsVisible);
  const place = useHandler(() => ({ placement, location }));
  const handlers = useMemo((): PopperHandle => {
    const change = async (shown: boolean) => ({ ...(await start(toBinary(shown))), ...place(), isVisible: shown });
    return {
      isVisible,
      show: async () => (isVisible() ? undefined : change(true)),
      hide: () => change(false),
      change,
      prepare: measureAnchor,
      update: measureAnchor,
    };
  }, [isVisible, place, measureAnchor, start]);
  useImperativeHandle(ref, () => handlers, [handlers]);

  const preset = useReducedMotion() ? 'opacity' : animationPresets;
  const opening = onRestIsVisible ? 'correction' : 'trigger';
  return {
    visibilitySignal,
    onRestIsVisible,
    isLeaving,
    value,
    valueBackdrop,
    refs,
    placement,
    measurements,
    animatedStyles: () => ({
      springValue: value,
      animatedStyles: animatedStyles({ value, placement, size: popper, preset, isShown: onRestIsVisible }),
    }),
    handlers,
    placementType: anchorCoordinates ? 'coordinates' : opening,
    positions: { popper: position, arrow },
  };
};
