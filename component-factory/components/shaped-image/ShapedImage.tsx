/*
 * Draws a picture or glyph in the middle of a shape filled with a colour, a gradient or an image.
 * The theme's entry for the size gives the two side lengths, and the border colour is resolved
 * before the shape is chosen. A squircle is left to `SquircleView`; for any other shape a plain
 * box does the same work with a corner radius and a layer for the image.
 */
import {
  Box,
  type ColorValue,
  type ElementSizeEntry,
  type ElementSizeKey,
  Image,
  type ImageSource,
  type ObjectFit,
  type Sx,
  useColorToken,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { SquircleView, type SquircleViewProps } from '#squircle/index.ts';

type Fill =
  | { type: 'color'; color: ColorValue }
  /** As in a style sheet. */
  | { type: 'gradient'; gradient: string }
  | { type: 'image'; src: NonNullable<SquircleViewProps['imageSource']> };

export type ShapedImageProps = {
  size?: ElementSizeKey;
  /** Which side of the element size container and content take. */
  sizeVariant?: 'concentric' | 'containerSize' | 'contentSize';
  container?: {
    /** Any other text is a rounded square. */
    shape?: 'squircle' | 'circle' | (string & {});
    bg?: Fill;
    borderWidth?: number;
    borderColor?: ColorValue;
    /** For the squircle. */
    sx?: Sx;
  };
  content?: {
    src?: ImageSource;
    /** Of a glyph. */
    color?: ColorValue;
    /** How the container's image fills it. */
    resizeMode?: ObjectFit;
  };
};

/**
 * Gives the side of the shape, then that of the picture. No variant counts as `concentric`: each
 * takes its own side from the entry.
 */
const sidesOf = ({ container, content }: ElementSizeEntry, variant: ShapedImageProps['sizeVariant']) => {
  if (variant === 'containerSize') return [container, container] as const;
  return variant === 'contentSize' ? ([content, content] as const) : ([container, content] as const);
};

const Shaped = ({ theme: { core }, size = 'medium', sizeVariant, container, content }: ShapedImageProps & { theme: WithTheme }) => {
  const { shape = 'squircle', bg, borderWidth = 0, borderColor = 'transparent', sx } = container ?? {};
  const entry = core.elementSize[size];
  const [side, contentSide] = sidesOf(entry, sizeVariant);
  const border = useColorToken()(borderColor);
  // Without `content` the shape is drawn empty. An SVG without a colour gets a transparent fill.
  const inside = content && (
    <Image
      source={content.src}
      styles={{ width: contentSide, height: contentSide }}
      customSvgSize={contentSide}
      svgProps={{ fill: content.color ?? 'transparent' }}
    />
  );
  // `bg` has a single type, so at most one of these three is defined, and the other two reach the
  // shape as undefined.
  const color = bg?.type === 'color' ? bg.color : undefined;
  const gradient = bg?.type === 'gradient' ? bg.gradient : undefined;
  const image = bg?.type === 'image' ? bg.src : undefined;
  if (shape === 'squircle') {
    return (
      <SquircleView
        width={side}
        height={side}
        sx={sx}
        bg={color}
        gradient={gradient}
        imageSource={image}
        resizeMode={content?.resizeMode}
        borderWidth={borderWidth}
        borderColor={border}
      >
        {inside}
      </SquircleView>
    );
  }
  // The box's own z-index keeps the image layer, at -1, above the box's background yet beneath the
  // content. A circle of side 40 gets a radius of 20; other shapes take the radius of the size
  // entry. `sx` isn't used here, and a fill image without a `resizeMode` covers the shape.
  return (
    <Box
      styles={{
        position: 'relative',
        zIndex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        overflow: 'hidden',
        borderStyle: 'solid',
        borderWidth,
        borderColor: border,
        borderRadius: shape === 'circle' ? side / 2 : entry.borderRadius,
        backgroundImage: gradient,
      }}
      sx={{ size: side, bg: color }}
    >
      {image && (
        <Box styles={{ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: -1 }}>
          <Image source={image} resizeMode={content?.resizeMode ?? 'cover'} styles={{ width: '100%', height: '100%' }} />
        </Box>
      )}
      {inside}
    </Box>
  );
};

/** A picture or glyph in a filled shape. */
export const ShapedImage = withTheme()(Shaped);
