/*
 * Describes the two marks on an account avatar, each an icon on a coloured container pinned to a
 * corner. A brand supplies only glyphs and colours; the corners are fixed here.
 */
import type { IconForm } from '../../icon/types.ts';
import type { PlainColor } from '../tokens.ts';
import type { ComposedElementLook } from './looks.ts';

type Mark = {
  anchorOrigin: { vertical: 'top' | 'bottom'; horizontal: 'left' | 'right' };
  element: ComposedElementLook;
};

export type AccountAvatarRecord = {
  favorite: Mark;
  camera: Mark;
  /** The ring's size and stroke, as factors of the avatar's size. */
  circularProgressBar?: { multiplyFactorySize: number; multiplyFactoryThickness: number };
};

type MarkLook = { source: IconForm; fill: PlainColor; backgroundColor: PlainColor };

const element = ({ source, fill, backgroundColor }: MarkLook): ComposedElementLook => ({
  icon: { source, svgProps: { fill } },
  container: { styles: { backgroundColor } },
});

/**
 * Leaves out the optional `circularProgressBar`, so a brand that wants the ring has to add it to
 * the result.
 */
export const accountAvatarTheme = (favorite: MarkLook, camera: MarkLook): AccountAvatarRecord => ({
  favorite: { anchorOrigin: { vertical: 'top', horizontal: 'left' }, element: element(favorite) },
  camera: { anchorOrigin: { vertical: 'bottom', horizontal: 'right' }, element: element(camera) },
});
