import type { SpringValue } from '@component-factory/base';
import type { ReactNode, Ref } from 'react';
import type { Interpolators, Row } from './row.ts';

export type CarouselHandle = {
  /** Places the row anew at its slide, as at the start. */
  reinitialize: () => void;
  next: () => void;
  previous: () => void;
  /** Doesn't call `onChange`. `centered` puts the slide in the middle of a row whose slides rest at its start. */
  goTo: (target: { index: number; animated?: boolean; centered?: boolean }) => void;
  /** By so many pixels; those above 0 lead back to the start. */
  move: (delta: number) => void;
};

export type RowOptions = {
  /** The slides rest in the middle. */
  centered?: boolean;
  /** The last slide leads on to the first. Needs slides of one width. */
  infinite?: boolean;
  /** Of every slide; without it each keeps its own. */
  itemWidth?: number;
  /** Slides as wide as the carousel. */
  fullWidthItem?: boolean;
  /** All that there is, unless told. */
  containerWidth?: number;
};

export type ReportOptions = {
  /** Told the first slide, and each one that the row goes to. */
  onChange?: (index: number) => void;
  /** Told at first, and whenever the row comes to an end or leaves it. */
  onEdges?: (edges: { start: boolean; end: boolean }) => void;
  onReady?: (ready: true) => void;
};

export type StartOptions = {
  /** Fades in once it is ready. */
  animateStartup?: boolean;
  /** Milliseconds until it fades in. */
  loadingTime?: number;
};

export type MotionOptions = ReportOptions & {
  ref?: Ref<CarouselHandle>;
  /** Comes to rest at a slide only. Else it glides on as the finger left it. */
  snap?: boolean;
  /** Lengthens a glide. */
  momentumMultiplier?: number;
  /** Pixels that a finger must go to leave a slide. */
  intentionalDragThreshold?: number;
  rubberbandElasticity?: number;
  /** A press on a slide leads to it. */
  pressToSlide?: boolean;
  initialIndex?: number | { index: number; centered?: boolean };
  onItemPress?: (press: { currentIndex: number; pressedItemIndex: number }) => void;
};

export type ReactSlipAndSlideProps<T> = RowOptions &
  MotionOptions &
  StartOptions & {
    data: readonly T[];
    renderItem: (slide: { item: T; index: number }) => ReactNode;
    itemHeight?: number;
    containerHeight?: number;
    overflowHidden?: boolean;
    /** How many slides to either side of the current one are drawn; all, unless told. One that has been drawn stays. */
    visibleItems?: number;
    interpolators?: Interpolators;
    /** May read the carousel's state. */
    children?: ReactNode;
    childrenPosition?: 'above' | 'below';
  };

/** What the content of a carousel can read. */
export type CarouselState = Row & {
  dataLength: number;
  currentIndex: number;
  isReady: boolean;
  OffsetX: SpringValue;
};
