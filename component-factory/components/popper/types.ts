import type { AnimatedStyle, BoxHandle, RunResult, SpringPopup, SpringValue, ViewElement } from '@component-factory/base';
import type { Ref, RefObject } from 'react';
import type { ArrowPosition, Location, Offset, Placement, PlacementWishes, PopperMeasurements } from './geometry.ts';

export type AnimationPreset = 'default' | 'scale' | 'translate' | 'opacity' | 'off';
export type AnchorRef = RefObject<ViewElement | BoxHandle | null>;
export type AnchorCoordinates = { x: number; y: number; /** The anchor is a square of this side. */ size?: number };
/** Adjusts what was measured before a place is found. */
export type Middleware = (state: { isVisible: boolean; measurements: PopperMeasurements }) => PopperMeasurements;

/** How a move ended, and where the popup stood. */
export type PopperMove = RunResult & { placement: Placement; isVisible: boolean; location?: Location };

/** What a popper's `ref` receives; it stays the same for the popper's life. */
export type PopperHandle = {
  /** Whether it was shown when it last came to rest. */
  isVisible: () => boolean;
  show: () => Promise<PopperMove | undefined>;
  hide: () => Promise<PopperMove>;
  change: (visible: boolean) => Promise<PopperMove>;
  /** Measures the anchor ahead of showing. */
  prepare: () => Promise<void>;
  /** Finds the popup's place again. */
  update: () => Promise<void>;
};

export type PopperOptions = PlacementWishes & {
  ref?: Ref<PopperHandle>;
  visible?: boolean;
  /** Between anchor and popup. */
  gap: number;
  /** How far a popup sticks out beyond the edge of its anchor that it is lined up with. */
  overflowGap: number;
  /** What stays free at the sides of the screen. */
  boundaryGap: number;
  /** The room that the popup needs on a side; 0 is its own size. */
  boundaryThreshold: number;
  /** What happens to an open popup when the screen turns or is resized, and how soon. */
  onContextChange: 'close' | 'reposition' | 'noop';
  autoAdjustmentsResponsiveness: 'fast' | 'slow';
  animationPresets: AnimationPreset;
  /** "relative": laid out beside the anchor, not over the screen. */
  positionStrategy: 'portal' | 'relative';
  delayPopup?: number;
  delayBackdrop?: number;
  hideDelay?: number;
  /** An anchor that the caller draws, or a point in the window. */
  anchorRef?: AnchorRef;
  anchorCoordinates?: AnchorCoordinates;
  middleware?: readonly Middleware[];
  /** The popup begins to appear (1) or to disappear (0). */
  onAnimationStart?: (target: 0 | 1) => void;
};

export type PopupStyles = { opacity: AnimatedStyle['opacity']; transform: NonNullable<AnimatedStyle['transform']> };

/** "trigger": opening. "correction": measured again while open. "coordinates": beside a given point. */
export type PlacementType = 'trigger' | 'correction' | 'coordinates';

export type PopperEngine = Pick<SpringPopup, 'visibilitySignal' | 'onRestIsVisible' | 'value' | 'valueBackdrop'> & {
  isLeaving: boolean;
  /** For the elements that are measured. */
  refs: Record<'anchorRef' | 'popperRef' | 'arrowRef', RefObject<ViewElement | null>>;
  placement: Placement;
  placementType: PlacementType;
  measurements: PopperMeasurements;
  positions: { popper: { styles: Offset; indicatorAdjustments: Offset }; arrow: ArrowPosition };
  /** How the popup looks on its way. */
  animatedStyles: () => { springValue: SpringValue; animatedStyles: PopupStyles };
  handlers: PopperHandle;
};
