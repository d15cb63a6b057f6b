/*
 * Defines the theme shape of a chat balloon and builds its container styles, one for each of the
 * four appearances. Colours are keyed by variant instead, so a balloon's look comes from two
 * independent lookups. A separate layer style stretches over a positioned parent, for surfaces
 * that are gradients.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { TypographyColorLevel } from '../tokens.ts';
import type { AnimationSource, GradientStop } from '../types.ts';
import type { TextLook } from './looks.ts';

export type ChatBalloonVariant = 'bot' | 'client' | 'collaborator';
export type ChatBalloonAppearance = 'singleLeft' | 'singleRight' | 'sequentialLeft' | 'sequentialRight';
type Surface =
  | { type: 'solid'; props: StyleRecord }
  | { type: 'gradient'; props: { colors: readonly GradientStop[]; useAngle: boolean; angle: number } };

export type ChatBalloonRecord = {
  size: { container: Record<ChatBalloonAppearance, { style: StyleRecord }>; text: TextLook; borderWidth: number };
  colors: Record<ChatBalloonVariant, { container: Surface; text: TypographyColorLevel }>;
  /** While the other side is typing. */
  balloonContainer: { lottie: AnimationSource; containerStyle: StyleRecord; style: { width: number; height: number } };
  linearGradient: StyleRecord;
};

/** The corners on the speaker's side are almost square. */
export const chatBalloonShapes = ({ spacing: { s1, s2 } }: BrandTokens, extra?: StyleRecord): ChatBalloonRecord['size']['container'] => {
  // Order matters here: extra may replace the shared defaults, but corners are spread last, so a
  // borderRadius in extra still leaves the speaker's corners at s1. In singleLeft three corners
  // keep 20px and only the top left one takes s1.
  const shape = (corners: StyleRecord): { style: StyleRecord } => ({
    style: {
      borderRadius: '20px',
      padding: '10px 16px',
      position: 'relative',
      margin: `${s2} 0`,
      borderColor: 'transparent',
      ...extra,
      ...corners,
    },
  });
  return {
    singleLeft: shape({ borderTopLeftRadius: s1 }),
    singleRight: shape({ borderBottomRightRadius: s1 }),
    sequentialLeft: shape({ borderTopLeftRadius: s1, borderBottomLeftRadius: s1 }),
    sequentialRight: shape({ borderTopRightRadius: s1, borderBottomRightRadius: s1 }),
  };
};

/**
 * Zero on all four edges stretches the layer over its nearest positioned ancestor; the relative
 * position set in chatBalloonShapes makes the balloon that ancestor.
 */
export const chatBalloonGradientLayer: StyleRecord = { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 };
