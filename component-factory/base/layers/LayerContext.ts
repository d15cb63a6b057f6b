import { createContext, use } from 'react';

export type Point = { x: number; y: number };
/** What a layer tells those inside it; the screen itself lies at 0. */
export type Layer = {
  elevation: number;
  /** Where it begins in the window. */
  origin: Point;
  /** Only where it isn't told by the host for layers: a higher one covers all of a lower one. */
  floor?: number;
};

export const LayerContext = createContext<Layer>({ elevation: 0, origin: { x: 0, y: 0 } });

/** The place of the surrounding layer in the window: subtract it from window coordinates to place something in the layer. */
export const useLayerOrigin = (): Point => use(LayerContext).origin;
