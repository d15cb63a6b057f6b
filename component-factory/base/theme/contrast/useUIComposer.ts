/*
 * Merges three sources into one record for the content of a composition: the metrics of its
 * element size, the values its container set, and defaults and colours worked out here. The
 * container's values win over the size's metrics, except that a typography size decides the font
 * size whenever it is given.
 */
import { useContext } from 'react';
import { getThemeColor, getThemeColorToken } from '../access/getThemeColor.ts';
import { Logger } from '../access/Logger.ts';
import { useTheme } from '../access/useTheme.ts';
import type { ColorValue, ElementSizeEntry, InteractionStatus, PlainColor, TypographySizeKey } from '../tokens.ts';
import type { TypographyTheme } from '../types.ts';
import { type UIComposition, UIComposerContext } from './UIComposerContext.ts';
import { type ContrastCheck, useContrastRatio } from './useContrastRatio.ts';

export type UIComposer = Omit<UIComposition, keyof ElementSizeEntry> &
  ElementSizeEntry & {
    autoContrast: boolean;
    status: InteractionStatus;
    foreground: ColorValue;
    contrastRatio: ContrastCheck;
    dynamicForegroundColor: PlainColor;
  };

/**
 * The unit is dropped, so '20px' becomes 20; a size the theme lacks counts as 16.
 */
const fontSizeOf = (size: TypographySizeKey, { sizes }: TypographyTheme) => Number.parseFloat(sizes[size] ?? '16px');

/**
 * A spread copies undefined values too, which would blank out the metrics beneath; null is kept.
 */
const withoutAbsent = <T extends object>(record: T): T =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as T;

/** What the enclosing composition container says of its content: sizes and a foreground that reads on it. Nothing outside of one. */
export const useUIComposer = ({ consumer, debug }: { consumer?: string; debug?: boolean } = {}): UIComposer | null => {
  const theme = useTheme();
  const composition = useContext(UIComposerContext);
  const checkContrast = useContrastRatio({ adjustmentBias: 'foreground' });
  if (debug && consumer) Logger.log(consumer, composition);
  // Stands after the hooks, because React needs the same hooks called in the same order on every
  // render.
  if (!composition || !theme) return null;

  const { palette, typography, elementSize, elementInteraction } = theme;
  const { status = 'default', foreground = 'color_01.400', autoContrast = true, background, size, typographySize } = composition;
  const intensity = elementInteraction.backgroundBaseIntensities.default;
  const contrastRatio = checkContrast(foreground, `${background ?? 'color_01'}.${intensity}`);
  const readable = (autoContrast && contrastRatio.adjustments.foreground) || foreground;
  const metrics = elementSize[size ?? 'medium'];

  // A function, so that it runs only if the composition brings no `dynamicForegroundColor`.
  // Without a background the shade is dropped: 'color_02.300' hands on just color_02, together
  // with the status.
  const colorOnBackground = () =>
    background
      ? getThemeColor(readable, palette)
      : elementInteraction.foreground({ baseColor: getThemeColorToken(readable).color, status }).color;

  return {
    ...metrics,
    ...withoutAbsent(composition),
    fontSize: typographySize ? fontSizeOf(typographySize, typography) : (composition.fontSize ?? metrics.fontSize),
    autoContrast,
    status,
    contrastRatio,
    foreground,
    dynamicForegroundColor: composition.dynamicForegroundColor ?? colorOnBackground(),
  };
};
