/*
 * Draws an icon centred in a bordered frame, with one colour for both. The named size supplies the
 * outer side, the inner side and the border width together, so the icon keeps its proportion to
 * the frame. The picture itself is left to `Image`, which fills the inner box.
 */
import { Box } from '#box/Box.tsx';
import { useElementSize } from '#platform/useSize.ts';
import type { Sx } from '#styles/types.ts';
import { useColorToken } from '#theme/access/useColorToken.ts';
import type { ColorValue, ElementSizeKey } from '#theme/tokens.ts';
import { Image } from './Image.tsx';
import type { ImageSource } from './types.ts';

type ComposedIconProps = {
  size: ElementSizeKey;
  colorToken: ColorValue;
  icon: ImageSource;
  /** A rounded square unless it is round. */
  shape?: 'round' | (string & {});
  onPress?: () => void;
  stylesOverride?: { container?: Sx; content?: Sx };
};

const CENTERED = { alignItems: 'center', justifyContent: 'center' } as const;

/** An icon in a frame of its own colour. */
export function ComposedIcon({ size, colorToken, icon, shape, onPress, stylesOverride }: ComposedIconProps) {
  const { container, content, borderWidth } = useElementSize(size);
  const color = useColorToken()(colorToken);
  // The radius follows the side: a container of 48 gets 24, a full circle, when round, and 12
  // otherwise. A shape name other than "round" gives the rounded square too.
  const frame = {
    width: container,
    height: container,
    borderWidth,
    borderColor: color,
    borderRadius: container / (shape === 'round' ? 2 : 4),
  };

  return (
    <Box styles={{ ...CENTERED, ...frame }} sx={stylesOverride?.container} onPress={onPress}>
      <Box styles={{ width: content, height: content }} sx={stylesOverride?.content}>
        <Image source={icon} resizeMode="contain" svgProps={{ width: '100%', height: '100%', fill: color }} />
      </Box>
    </Box>
  );
}
