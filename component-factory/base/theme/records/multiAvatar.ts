/*
 * Extends a single avatar's record with the layout of a group: a 64 by 64 container, places for
 * two or for more avatars, and a placeholder for the rest. The avatar record and the border width
 * come from the caller; the colours come from the brand's neutral scale.
 */
import type { BrandTokens } from '../builders.ts';
import type { ElementSizeKey, PlainColor } from '../tokens.ts';
import type { AvatarRecord } from './avatar.ts';
import type { TextLook } from './looks.ts';

/**
 * Offsets are measured from the named edges, and an edge left out is simply not set: top 0 with
 * left 0 pins an avatar to the upper left corner.
 */
type Place = { size: ElementSizeKey; positions: Partial<Record<'top' | 'right' | 'bottom' | 'left', number>> };

export type MultiAvatarRecord = AvatarRecord & {
  container: { width: number; height: number };
  content: {
    avatars: {
      two: readonly Place[];
      multiple: readonly Place[];
      contentBorder: { borderWidth: number; borderStyle: 'solid'; borderColor: PlainColor };
    };
    /** The count of the people who aren't shown. */
    placeholder: {
      types: Record<'units' | 'dozens', TextLook>;
      styles: { overlay: { backgroundColor: PlainColor; borderRadius: number; padding: number } };
    };
  };
};

/**
 * The avatar record is spread first, so container and content defined here win over keys of the
 * same name in it. The spread is shallow: nested objects stay shared with the avatar record passed
 * in.
 */
export const multiAvatarTheme = (
  { palette: { color_01: neutral } }: BrandTokens,
  avatar: AvatarRecord,
  borderWidth: number,
): MultiAvatarRecord => ({
  ...avatar,
  container: { width: 64, height: 64 },
  content: {
    avatars: {
      two: [
        { size: 'medium', positions: { top: 0, left: 0 } },
        { size: 'medium', positions: { bottom: 3, right: 3 } },
      ],
      multiple: [
        { size: 'small', positions: { top: 0, left: 0 } },
        { size: 'small', positions: { top: 26, right: 0 } },
        { size: 'xSmall', positions: { left: 0, bottom: 0 } },
      ],
      contentBorder: { borderWidth, borderStyle: 'solid', borderColor: neutral[50] },
    },
    placeholder: {
      types: {
        units: { appearance: 'microcopy-100-08', colorsLevel: 'backDarkLinkDefault' },
        dozens: { appearance: 'microcopy-50-03', colorsLevel: 'backDarkLinkDefault' },
      },
      styles: { overlay: { backgroundColor: neutral[200], borderRadius: 16, padding: 12 } },
    },
  },
});
