/*
 * Builds the avatar's theme record from a brand's element sizes, a default image and a colour set.
 * The image and colours pass through unchanged, while one callback run by SizeGenerator derives
 * the measures of each size.
 */
import type { IconForm } from '../../icon/types.ts';
import { SizeGenerator } from '../blocks/index.ts';
import type { BrandTokens } from '../builders.ts';
import type { ElementSizeKey, PlainColor } from '../tokens.ts';
import type { TextLook } from './looks.ts';

type Square = { width: number; height: number };
type AvatarColors = Record<'svg' | 'placeholder', { color: PlainColor; backgroundColor: PlainColor }>;

export type AvatarRecord = {
  defaultImage: IconForm;
  colors: AvatarColors;
  size: Record<
    ElementSizeKey,
    { size: number; container: Square; content: Square & { borderRadius: number }; svg: Square; placeholder: TextLook }
  >;
};

const square = (side: number): Square => ({ width: side, height: side });

/**
 * Half the container's side as radius turns the content box into a circle: a container of 40 gives
 * a 40 by 40 box with radius 20. The svg box uses the entry's `content` side instead.
 */
export const avatarTheme = ({ elementSize }: BrandTokens, defaultImage: IconForm, colors: AvatarColors): AvatarRecord => ({
  defaultImage,
  colors,
  size: SizeGenerator(elementSize).generate(({ container, content, fontSize }) => ({
    size: container,
    container: square(container),
    content: { ...square(container), borderRadius: container / 2 },
    svg: square(content),
    placeholder: { appearance: 'body-100-04', alternativeStyleProperties: { fontSize } },
  })),
});
