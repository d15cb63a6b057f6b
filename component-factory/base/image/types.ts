import type { ComponentType } from 'react';
import type { ImageURISource } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import type { IconForm, IconProps } from '#icon/types.ts';
import type { SxColor, SxSize } from '#styles/types.ts';

/** For vector drawings: glyphs take `fill` and `width`, others whatever a drawing takes. */
export type SvgDrawingProps = Omit<SvgProps, 'fill' | 'color' | 'width' | 'height'> &
  Pick<IconProps, 'weight' | 'version' | 'subContent' | 'ariaLabel'> & { fill?: SxColor; color?: SxColor; width?: SxSize; height?: SxSize };

/** A picture of the app, an image record, an address, an SVG document as a data address, a glyph or another drawing. */
export type ImageSource = number | ImageURISource | string | IconForm | ComponentType<SvgProps>;
