/*
 * Draws one path of a glyph as an SVG, after settling its size, colour and version. Size and
 * colour may come from the element around it: an explicit size wins over that element's, but its
 * foreground colour wins over `fill`. The version really drawn, not the one asked for, then
 * decides on a stroke.
 */
import { snakeCase } from 'es-toolkit';
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { useColorToken } from '#theme/access/useColorToken.ts';
import { useTheme } from '#theme/access/useTheme.ts';
import { useUIComposer } from '#theme/contrast/useUIComposer.ts';
import type { ElementSizeEntry, ElementSizeKey } from '#theme/tokens.ts';
import type { GlyphData, IconProps, IconVersion } from './types.ts';

type Glyph = { name: string; viewBox: number; data: GlyphData };

const otherVersion = { fill: 'outline', outline: 'fill' } as const;

function availableVersion({ name, data }: Glyph, wanted: IconVersion): IconVersion {
  // An empty path counts as missing. The other version is then returned without a look at its
  // data, so a glyph with neither gets an empty path in the end.
  if (data[wanted]) return wanted;
  if (__DEV__) console.warn(`CF: Icon ${name} doesn't have a ${wanted} version.`);
  return otherVersion[wanted];
}

/** Touches go to what the icon stands on. */
const THROUGH = { pointerEvents: 'none' } as const;

type ElementSizes = Record<ElementSizeKey, ElementSizeEntry>;

/**
 * Numbers pass unchanged, and a size name of the theme gives that entry's container side. Of other
 * strings, "50%" stays "50%" and "24px" becomes 24.
 */
function toSide(size: NonNullable<IconProps['size']>, elementSize?: ElementSizes): number | `${number}%` {
  if (typeof size === 'number') return size;
  if (elementSize && size in elementSize) return elementSize[size as ElementSizeKey].container;
  return size.endsWith('%') ? `${Number.parseFloat(size)}%` : Number.parseFloat(size);
}

/** Draws a glyph in one colour. Inside a composed element the container decides its colour and, unless given, its size. */
export function Icon({ size, fill = 'color_01.400', weight = 0, version = 'fill', subContent, ariaLabel, ...glyph }: IconProps & Glyph) {
  const elementSize = useTheme()?.elementSize;
  const composer = useUIComposer({ consumer: 'Icon' });
  const toColor = useColorToken();

  // Inside a composed element the icon takes the side of the content or sub-content; without a
  // composed size the next line falls back to medium.
  const composedSize = composer?.size && (subContent ? composer.subContent : composer.content);
  const side = toSide(size ?? (composedSize || 'medium'), elementSize);
  const color = composer?.dynamicForegroundColor ?? toColor(fill);
  const drawn = availableVersion(glyph, version);
  // A weight of 2 gives a stroke of 2 in the icon's colour, -2 the same width in white. If an
  // outline was replaced by the fill version there is no stroke, and spreading `false` adds no
  // properties.
  const stroke = drawn === 'outline' && weight !== 0 && { strokeWidth: Math.abs(weight), stroke: weight < 0 ? '#ffffff' : color };

  const drawing = (
    <Svg
      testID={`cf-icon-${snakeCase(glyph.name)}`}
      aria-hidden={!ariaLabel}
      width={side}
      height={side}
      viewBox={`0 0 ${glyph.viewBox} ${glyph.viewBox}`}
      style={THROUGH}
    >
      <Path d={glyph.data[drawn] ?? ''} fill={color} fillRule="evenodd" {...stroke} />
    </Svg>
  );
  // Without a label the drawing is hidden from assistive technology and needs no wrapper; with
  // one, the view around it is announced as an image.
  if (!ariaLabel) return drawing;
  return (
    <View role="img" accessible aria-label={ariaLabel}>
      {drawing}
    </View>
  );
}
