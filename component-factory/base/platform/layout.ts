import type { LayoutRectangle } from 'react-native';

/** An element's place and size, in every form that components read them in. */
export type LayoutRecord = LayoutRectangle & {
  top: number;
  left: number;
  bottom: number;
  right: number;
  scrollX: number;
  scrollY: number;
  offsetWidth: number;
  offsetHeight: number;
};

export const toLayoutRecord = ({ x, y, width, height }: LayoutRectangle): LayoutRecord => ({
  x,
  y,
  width,
  height,
  top: y,
  left: x,
  bottom: y + height,
  right: x + width,
  scrollX: 0,
  scrollY: 0,
  offsetWidth: width,
  offsetHeight: height,
});

/** The key under which a reference object holds a listener to its element's layout. */
export const onLayoutSymbol: unique symbol = Symbol('onLayout');
export type LayoutListener = (layout?: LayoutRecord) => void;

/** What drawers and floating layers leave free at the far edge of the screen. */
export const SAFE_AREA = 48;

export const absoluteFillStyle = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;

type Alignment = {
  /** Heights. */
  container: number;
  item: number;
  offset?: number;
  align?: 'center' | 'flex-end';
  spacings?: { marginLeft?: number; marginRight?: number; marginBottom?: number };
  property?: 'margin';
};

/** Places an item of a known height in its container by its margins. */
export const alignItemsPolyfill = ({ container, item, offset = 0, align = 'center', spacings }: Alignment) => {
  const free = container - item;
  return { ...spacings, marginTop: (align === 'center' ? free / 2 : free) + offset };
};

type ScaleOrigin = { layout: { width: number }; options: { scale: number }; origin: { x: number } };

/** The shift that lets a view scale about a point `origin.x` from its left edge, where it would scale about its middle. */
export const transformOriginPolyfill = ({ layout: { width }, options: { scale }, origin: { x } }: ScaleOrigin) => ({
  translateX: (x - width / 2) * (1 - scale),
});
