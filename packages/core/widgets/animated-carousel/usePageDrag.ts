import { createRubberband, takeTouch } from '@component-factory/base';
import { useMemo } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { clamp, Easing, type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type PageDrag = {
  /** Of the row of pages: 0 at the first one, and less at later ones. */
  offset: SharedValue<number>;
  /** From one page to the next. */
  step: number;
  count: number;
  loop: boolean;
  enabled: boolean;
  onHold: () => void;
  onRelease: () => void;
  /** Told the page; in a loop they count on and on. */
  onRest: (page: number) => void;
};

/** Pixels a second. */
const SLOWEST_FLICK = 100;
/** Pixels from where a drag began, from which on the finger is to one side. */
const ASIDE = 10;
/** The other side begins later: a drag is noticed on its way, so a finger that is only back where it began seems beyond. */
const ACROSS = 30;
/** As the engine turns pages by itself. */
const TURN = { duration: 500, easing: Easing.out(Easing.poly(4)) };

/** The page at which released pages rest: the next one on the way of a flick, else the nearest. */
const pageAfter = (place: number, velocity: number) => {
  'worklet';
  if (Math.abs(velocity) < SLOWEST_FLICK) return Math.round(place);
  return velocity < 0 ? Math.floor(place) + 1 : Math.ceil(place) - 1;
};

/** The pages follow the finger. What moves up and down belongs to the page around. */
export const usePageDrag = ({ offset, step, count, loop, enabled, onHold, onRelease, onRest }: PageDrag) => {
  const start = useSharedValue(0);
  /** To which side the finger was last: 1 to later pages, -1 to earlier ones. */
  const way = useSharedValue(0);
  const last = Math.max(0, count - 1);
  const pull = useMemo(() => createRubberband([-step * last, 0], 0.5), [step, last]);
  return usePanGesture({
    testID: 'pages',
    enabled,
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    onActivate: () => {
      'worklet';
      start.set(offset.get());
      way.set(0);
      scheduleOnRN(onHold);
    },
    onUpdate: ({ translationX }) => {
      'worklet';
      if (Math.abs(translationX) >= (way.get() ? ACROSS : ASIDE)) way.set(-Math.sign(translationX));
      const place = start.get() + translationX;
      offset.set(loop ? place : pull(place));
    },
    onDeactivate: ({ velocityX }) => {
      'worklet';
      takeTouch();
      scheduleOnRN(onRelease);
      const flicked = pageAfter(-offset.get() / step, velocityX);
      // A flick back ends where the finger began.
      const first = Math.round(-start.get() / step);
      const next = way.get() * (flicked - first) < 0 ? first : flicked;
      const page = loop ? next : clamp(next, 0, last);
      const arrive = (finished?: boolean) => {
        'worklet';
        if (finished) scheduleOnRN(onRest, page);
      };
      offset.set(withTiming(-step * page, TURN, arrive));
    },
  });
};
