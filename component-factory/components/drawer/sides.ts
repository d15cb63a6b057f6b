import type { DrawerRecord, StyleRecord } from '@component-factory/base';

export type DrawerPosition = DrawerRecord['defaults']['position'];

type Side = {
  /** What of a card and of the screen counts along the way in. */
  extent: 'width' | 'height';
  /** Where the drawer stands before it comes in. */
  outside: StyleRecord;
  axis: 'translateX' | 'translateY';
  /** On this axis, the way into the screen. */
  inwards: 1 | -1;
  /** From the edge of the screen inwards: what the content is laid out from. */
  flexDirection: 'column' | 'row' | 'row-reverse';
  /** The corners that face the screen. */
  corners: readonly ('borderTopLeftRadius' | 'borderTopRightRadius' | 'borderBottomLeftRadius' | 'borderBottomRightRadius')[];
};

export const SIDES: Readonly<Record<DrawerPosition, Side>> = {
  bottom: {
    extent: 'height',
    outside: { top: '100%', left: 0, right: 0 },
    axis: 'translateY',
    inwards: -1,
    flexDirection: 'column',
    corners: ['borderTopLeftRadius', 'borderTopRightRadius'],
  },
  top: {
    extent: 'height',
    outside: { bottom: '100%', left: 0, right: 0 },
    axis: 'translateY',
    inwards: 1,
    flexDirection: 'column',
    corners: ['borderBottomLeftRadius', 'borderBottomRightRadius'],
  },
  left: {
    extent: 'width',
    outside: { right: '100%', top: 0 },
    axis: 'translateX',
    inwards: 1,
    flexDirection: 'row-reverse',
    corners: ['borderTopRightRadius', 'borderBottomRightRadius'],
  },
  right: {
    extent: 'width',
    outside: { left: '100%', top: 0 },
    axis: 'translateX',
    inwards: -1,
    flexDirection: 'row',
    corners: ['borderTopLeftRadius', 'borderBottomLeftRadius'],
  },
};
