import {
  Box,
  type BoxProps,
  type ElementSizeKey,
  Image,
  type ImageProps,
  type ImageSource,
  type PlainColor,
  type StyleRecord,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { ImageBackground, type ImageBackgroundProps } from '#image-background/index.ts';
import { Typography } from '#typography/index.ts';

export type AvatarContent = {
  type?: 'svg' | 'image' | 'placeholder';
  /** Without it the theme's glyph of a person is drawn. */
  image?: ImageSource;
  imageStyles?: StyleRecord;
  /** A name; its first two letters are shown. */
  placeholder?: string;
};

export type AvatarProps = Pick<BoxProps, 'onPress' | 'onTouchStart' | 'onTouchEnd' | 'accessibility'> &
  Pick<ImageProps, 'onError'> & {
    size?: ElementSizeKey;
    content?: AvatarContent;
    /** The colour of the disc. */
    backgroundColor?: PlainColor;
    /** The colour of glyph or letters. */
    color?: PlainColor;
    contentBorder?: StyleRecord;
    /** An image behind the content, in place of the disc's colour. */
    background?: Omit<ImageBackgroundProps, 'children'>;
  };

const CENTERED = { alignItems: 'center', justifyContent: 'center' } as const;

const ThemedAvatar = ({
  theme: { avatar, core },
  size = core.defaultProps.avatar.size,
  content,
  background,
  contentBorder,
  onError,
  ...props
}: AvatarProps & { theme: WithTheme<'avatar'> }) => {
  const { type = 'svg', image, imageStyles, placeholder } = content ?? {};
  const measures = avatar.size[size];
  const usual = avatar.colors[type === 'svg' ? 'svg' : 'placeholder'];
  const { color = usual.color, backgroundColor = usual.backgroundColor, ...press } = props;
  const hasBorder = contentBorder?.border !== undefined || contentBorder?.borderWidth !== undefined;
  const disc: StyleRecord = {
    ...CENTERED,
    ...background?.styles,
    backgroundColor: background ? 'transparent' : backgroundColor,
    ...contentBorder,
    ...(hasBorder && { minWidth: measures.content.width }),
    ...measures.content,
    overflow: 'hidden',
  };
  const inside =
    type === 'placeholder' ? (
      <Typography {...measures.placeholder} alternativeStyleProperties={{ ...measures.placeholder.alternativeStyleProperties, color }}>
        {Array.from(placeholder?.trim() ?? '')
          .slice(0, 2)
          .join('')
          .toUpperCase()}
      </Typography>
    ) : (
      <Image
        source={image ?? avatar.defaultImage}
        styles={{ ...CENTERED, ...measures.content, ...(type === 'image' && imageStyles) }}
        svgProps={{ fill: color, ...measures.svg }}
        onError={onError}
      />
    );
  return (
    <Box {...press} styles={{ ...CENTERED, ...measures.container }}>
      {background ? (
        <ImageBackground {...background} styles={disc}>
          {inside}
        </ImageBackground>
      ) : (
        <Box styles={disc}>{inside}</Box>
      )}
    </Box>
  );
};

/** A round picture of a person or an account. */
export const Avatar = withTheme('avatar')(ThemedAvatar);
