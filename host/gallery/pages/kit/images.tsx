/*
 * Shows the kinds of source that an image accepts and how glyphs behave alone, in a context and in
 * a frame. The sources range from data URIs and a remote address to a drawing component and an
 * icon from the set. All but one are static; the exception swaps itself for a glyph when its load
 * fails.
 */
import { Box, ComposedIcon, Image, UIComposerContext, useTypography } from '@component-factory/base';
import { Heart, Home, Star } from '@component-factory/icons/aurelle';
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { Circle, Path, Svg, type SvgProps } from 'react-native-svg';

const BITMAP =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAQAAAACCAIAAADwyuo0AAAAI0lEQVR4nGMIsLnTZLNli03PM5sUhoAtd5q2bNmypefZlhQAo04NmWJQLhwAAAAASUVORK5CYII=';
/**
 * The wave gets its colour from a class in the style element, the other shapes from attributes, so
 * both ways are covered. There is a view box but no width or height, which leaves the size to the
 * frame. `btoa` throws on characters above U+00FF, so keep the text within that range.
 */
const DOCUMENT = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48">
  <style>.sea { fill: #0a7ea4 }</style>
  <rect width="48" height="48" fill="#fde68a"/><circle cx="34" cy="14" r="6" fill="#f97316"/>
  <path class="sea" d="M0 30q12-8 24 0t24 0v18H0z"/>
</svg>`;

/**
 * `fill` is taken out of the props because it belongs to the disc alone; the lines stay white. The
 * rest is spread onto `Svg`, which is how the 64 × 64 from `svgProps` reaches it.
 */
const Coin = ({ fill = '#d4a017', ...props }: SvgProps) => (
  <Svg viewBox="0 0 24 24" {...props}>
    <Circle cx={12} cy={12} r={11} fill={fill} />
    <Path d="M8 9h8M8 12h8M8 15h5" stroke="#ffffff" strokeWidth={1.5} />
  </Svg>
);

const Row = ({ title, children }: { title: string; children: ReactNode }) => {
  const style = useTypography({ appearance: 'microcopy-100-01', color: 'color_01.300' });
  return (
    <Box sx={{ flexDirection: 'column', gap: 's3', mb: 's7' }}>
      <Text style={style}>{title}</Text>
      <Box sx={{ gap: 's5', alignItems: 'center', flexWrap: 'wrap' }}>{children}</Box>
    </Box>
  );
};

/**
 * Tries an image first and shows the glyph once `onError` fires. Nothing sets `failed` back, so
 * the glyph stays until the component is mounted anew.
 */
const Missing = () => {
  const [failed, setFailed] = useState(false);
  return failed ? (
    <Home fill="color_01.100" />
  ) : (
    <Image source="https://localhost/missing.svg" styles={SQUARE} onError={() => setFailed(true)} />
  );
};

/**
 * `Missing`, above, can use this because it reads it while rendering, after the module has been
 * evaluated. Reading it at module level above this line would throw.
 */
const SQUARE = { width: 64, height: 64, borderRadius: 12, overflow: 'hidden' } as const;
/**
 * Shared by the three bitmaps, so that `resizeMode` is all that changes how the picture fills the
 * frame.
 */
const WIDE = { width: 96, height: 64, borderWidth: 1, borderColor: '#808A99' } as const;

export const Page = () => (
  <Box sx={{ flexDirection: 'column', bg: 'color_01.60', p: 's6', radius: 'xxxSmall' }}>
    <Row title="Glyphs: solid, outline, stroked, sized, coloured">
      <Heart />
      <Heart.Outline />
      <Heart.Outline weight={1} />
      <Star size="small" />
      <Star size={56} fill="color_02.100" />
    </Row>
    <Row title="In a composed element">
      <UIComposerContext value={{ size: 'large', dynamicForegroundColor: '#c2185b' }}>
        <Home />
        <Home subContent />
      </UIComposerContext>
    </Row>
    <Row title="Pictures: bitmap (cover, contain, fill), vector document, drawing, glyph, missing">
      <Image source={BITMAP} alt="Stripes" styles={WIDE} resizeMode="cover" />
      <Image source={BITMAP} styles={WIDE} resizeMode="contain" />
      <Image source={BITMAP} styles={WIDE} resizeMode="fill" />
      <Image source={`data:image/svg+xml;base64,${btoa(DOCUMENT)}`} alt="Beach" styles={SQUARE} />
      <Image source={Coin} svgProps={{ width: 64, height: 64 }} />
      <Image source={Star} customSvgSize={64} fill="color_02.100" />
      <Missing />
    </Row>
    <Row title="Framed icons">
      <ComposedIcon size="large" icon={Heart} colorToken="color_02.100" shape="round" />
      <ComposedIcon size="xxLarge" icon={Home.Outline} colorToken="color_01.300" />
    </Row>
  </Box>
);
