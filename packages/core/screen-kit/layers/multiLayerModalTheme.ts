/*
 * Describes how the app and the sheet look at rest, hidden and visible, and in which colours, for
 * two brands. Both share the poses and differ there only in the sheet's top and radius; the
 * colours and icons are their own. The modal moves between the two poses and picks the colours by
 * variant.
 */
import type { ColorValue, StyleRecord } from '@component-factory/base';
import type { ComposedElementProps } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { Cancel, MinusLight } from '@component-factory/icons/solenne';
import { createMultiAppThemeHook } from '#screen-kit/brand/index.ts';

/** The app behind the sheet. */
type FirstLayerPose = { borderRadius: number; opacity: number; spaceHorizontal: number; spaceTop: number; duration: number };
/** The sheet; without `spaceTop` it lies below the screen. */
type SecondLayerPose = { borderRadius: number; spaceTop?: number; duration: number };
export type LayersPose = { firstLayer: FirstLayerPose; secondLayer: SecondLayerPose };

type HeaderElement = { container: StyleRecord; element: Pick<ComposedElementProps, 'icon' | 'fill' | 'size' | 'mode'> };
type VariantLook = {
  /** Frames the app while it is shrunk. */
  container: string;
  secondLayer: { backgroundColor: string };
  /**
   * Optional, because one of the brands has no handle.
   */
  headerElement?: HeaderElement;
  closeElement: HeaderElement;
};

export type MultiLayerModalTheme = { visible: LayersPose; hidden: LayersPose } & Record<'light' | 'dark', VariantLook>;

/**
 * The hidden app pose leaves the app as it is: full size, opaque and square. The hidden sheet has
 * no spaceTop, so the modal falls back on the screen's height. Each direction uses the durations
 * of the pose it moves to, here 100 and 280 in both, so a full move takes 380 ms.
 */
const poses = (spaceTop: number, borderRadius: number): Pick<MultiLayerModalTheme, 'visible' | 'hidden'> => ({
  visible: {
    firstLayer: { borderRadius: 8, opacity: 0.8, spaceHorizontal: 40, spaceTop: 40, duration: 100 },
    secondLayer: { borderRadius, spaceTop, duration: 280 },
  },
  hidden: {
    firstLayer: { borderRadius: 0, opacity: 1, spaceHorizontal: 0, spaceTop: 0, duration: 100 },
    secondLayer: { borderRadius: 0, duration: 280 },
  },
});

/**
 * Positioned absolutely, so the cross takes no room from the title beside it.
 */
const closeTvq = (fill: ColorValue): HeaderElement => ({
  container: { position: 'absolute', right: 16, top: 12, zIndex: 1 },
  element: { icon: { source: NavClose.Outline }, fill, size: 'small', mode: 'inner' },
});

/**
 * The cross contrasts with the sheet: dark on the white one, white on the coloured one.
 */
const multiLayerModalThemeTvq = (): MultiLayerModalTheme => ({
  ...poses(50, 24),
  light: { container: '#2E3641', secondLayer: { backgroundColor: '#fff' }, closeElement: closeTvq('#2E3641') },
  dark: { container: '#2E3641', secondLayer: { backgroundColor: '#D1005D' }, closeElement: closeTvq('#fff') },
});

/**
 * Four colours in a row are easily swapped: the frame behind the app, the sheet, the handle, then
 * the cross.
 */
const variantQx = (container: string, backgroundColor: string, handle: ColorValue, cross: ColorValue): VariantLook => ({
  container,
  secondLayer: { backgroundColor },
  headerElement: {
    container: { position: 'absolute', left: 0, right: 0, justifyContent: 'center' },
    element: { icon: { source: MinusLight.Fill }, fill: handle, size: 'xSmall' },
  },
  closeElement: {
    container: { position: 'absolute', right: 16, top: 16, zIndex: 1 },
    element: { icon: { source: Cancel.Fill }, fill: cross, size: 'xSmall', mode: 'full' },
  },
});

/**
 * The dark variant turns the frame round as well: white around the app, with a black sheet.
 */
const multiLayerModalThemeQx = (): MultiLayerModalTheme => ({
  ...poses(56, 8),
  light: variantQx('#1F304C', '#fff', '#ABB4C4', '#77859F'),
  dark: variantQx('#fff', '#000', '#fff', '#fff'),
});

export const useMultilayerModalTheme = createMultiAppThemeHook({ tvq: multiLayerModalThemeTvq, qx: multiLayerModalThemeQx });
