/*
 * Writes theme values as CSS declarations, each closed by a semicolon so that fragments can follow
 * one another.
 */
import type { FontWeightKey, ShadowToken, TypographyAppearance } from '../tokens.ts';
import type { GradientStop, Transition, TypographyTheme } from '../types.ts';
import { composeGradient, composeTransition } from './effects.ts';

/** Style-sheet fragments, for places that are styled by text. */
export const ShadowMixin = ({ shadow }: { shadow: ShadowToken }) => `box-shadow: ${shadow.boxShadow};`;

/**
 * Only the colours come from the composed gradient; the angle goes straight into the text, by
 * default from top to bottom.
 */
export const GradientMixin = ({ colors, angle = 180 }: { colors: readonly GradientStop[]; angle?: number }) =>
  `background-image: linear-gradient(${angle}deg, ${composeGradient({ colors }).colors.join(', ')});`;

export const TransitionMixin = ({ transition }: { transition: Transition | readonly Transition[] }) =>
  `transition: ${composeTransition(transition)};`;

type TypographyOptions = { typographyTheme: TypographyTheme; appearance: TypographyAppearance; fontWeight?: FontWeightKey };
export const TypographyMixin = ({ typographyTheme, appearance, fontWeight }: TypographyOptions) => {
  const entry = typographyTheme.appearances[appearance];
  // The weight picks a face with a name of its own, so the fragment sets no font-weight.
  const face = typographyTheme.fontsFamily.fontFamily01.fontFamilyWithWeight[fontWeight ?? entry.fontWeight];
  // The line height is a factor: 16 with 1.5 gives 24px.
  return `font-family: ${face}; font-size: ${entry.fontSize}px; line-height: ${entry.fontSize * entry.lineHeight}px;`;
};
