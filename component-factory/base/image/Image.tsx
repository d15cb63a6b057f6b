/*
 * Picks a way of drawing by the kind of source: bundled bitmaps, glyphs, drawing components,
 * source objects and addresses. Colour and size are first gathered from several properties and
 * resolved against the theme, then handed over in the form each kind takes. Failures of bitmaps
 * and fetched documents reach the same `onError`.
 */
import type { ComponentType } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { Box } from '#box/Box.tsx';
import { isIconComponent } from '#icon/createIcon.tsx';
import { useSxStyles } from '#styles/useSxStyles.ts';
import type { StyleRecord, SxColor, SxSize } from '#styles/types.ts';
import type { ColorValue } from '#theme/tokens.ts';
import { BitmapImage } from './BitmapImage.tsx';
import { type ObjectFit, mapObjectFitToImageProps } from './mapObjectFitToImageProps.ts';
import { SvgPicture } from './SvgPicture';
import type { ImageSource, SvgDrawingProps } from './types.ts';

export type ImageProps = {
  source?: ImageSource | null;
  alt?: string;
  styles?: StyleRecord;
  resizeMode?: ObjectFit;
  svgProps?: SvgDrawingProps;
  /** Side of a glyph; wins over the width in `svgProps`. */
  customSvgSize?: SxSize;
  /** Side of a glyph where nothing else gives one. */
  iconSize?: SxSize;
  /** Colour of a glyph. */
  fill?: SxColor;
  native?: { styles?: StyleRecord; svgProps?: SvgDrawingProps };
  onError?: (error: unknown) => void;
};

const FULL = { width: '100%', height: '100%' } as const;
const COVERING = { ...FULL, preserveAspectRatio: 'xMidYMid slice' } as const;

const isSvgAddress = (address: string) =>
  (address.includes('.svg') && address.includes('http')) || address.startsWith('data:image/svg+xml;base64,');

/** Any other drawing; it leaves touches to what it stands on. */
const Drawing = ({ source: Source, ...props }: SvgProps & { source: ComponentType<SvgProps> }) => (
  <View pointerEvents="none" collapsable={false} style={{ width: props.width, height: props.height } as ViewStyle}>
    <Source {...props} />
  </View>
);

/** Draws a picture of any kind, or nothing without one. */
export function Image({ source, alt, styles, resizeMode, svgProps, customSvgSize, iconSize, fill, native, onError }: ImageProps) {
  // Native properties replace shared ones of the same name. Colours and sizes are taken out here
  // because they may be theme values and have to be resolved first.
  const { fill: ownFill, color, width, height, ...drawingProps } = { ...svgProps, ...native?.svgProps };
  // The first value given wins: for the colour `fill`, then the fill and colour of `svgProps`; for
  // the width the custom size, then the width, then `iconSize`. The hook has to stay above the
  // return for a missing source, or the order of hooks would change between renders.
  const look = useSxStyles({ color: fill ?? ownFill ?? color, width: customSvgSize ?? width ?? iconSize, height });
  if (!source) return null;

  const { resizeMode: bitmapMode } = mapObjectFitToImageProps(resizeMode);
  const bitmapProps = { alt, native, onError, resizeMode: bitmapMode };
  if (typeof source === 'number') return <BitmapImage source={source} styles={styles} {...bitmapProps} />;
  // Glyphs are functions too, so this check has to come before the one for drawing components. A
  // glyph is square and takes its side from the width alone; the height isn't used.
  if (isIconComponent(source)) {
    const Glyph = source;
    return <Glyph {...drawingProps} size={look.width as number | undefined} fill={look.color as ColorValue | undefined} />;
  }

  const { color: drawn, ...size } = look;
  // Later entries win: a resolved width or height replaces the 100% used for covering, and a
  // resolved colour replaces any earlier fill.
  const vectorProps = { ...drawingProps, ...(resizeMode === 'cover' && COVERING), ...size, ...(drawn && { fill: drawn }) } as SvgProps;
  if (typeof source === 'function') return <Drawing source={source} {...vectorProps} />;
  if (typeof source === 'object') return <BitmapImage source={source} styles={styles} {...bitmapProps} />;
  // React Native can't size a remote bitmap by itself, so one given by address fills its place
  // unless `styles` say otherwise.
  if (!isSvgAddress(source)) return <BitmapImage source={{ uri: source }} styles={{ ...FULL, ...styles }} {...bitmapProps} />;
  return (
    <Box styles={{ ...FULL, ...styles }}>
      <SvgPicture uri={source} alt={alt} onError={onError} {...vectorProps} />
    </Box>
  );
}
