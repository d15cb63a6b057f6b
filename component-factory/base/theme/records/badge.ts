/*
 * Turns the badge tones of two surfaces and a table of element sizes into the badge's record.
 * Colours are only regrouped, while the numeric measures are computed from each entry's container.
 */
import type { SxRecord } from '#styles/types.ts';
import { SizeGenerator } from '../blocks/sizes.ts';
import type { ColorValue, ElementSizeEntry, ElementSizeKey, FontWeightKey } from '../tokens.ts';
import type { ControlSurface } from './checkbox.ts';

type BadgeColors = { bg: ColorValue; color: ColorValue };
export type BadgeTones = { badge: BadgeColors; disabledBadge: BadgeColors };
export type BadgeRecord = {
  /**
   * Normal colours sit one level deeper, under `base`, than the disabled ones below.
   */
  colors: Record<ControlSurface, { base: BadgeColors }>;
  disabledColors: Record<ControlSurface, BadgeColors>;
  sizes: Record<
    ElementSizeKey,
    { container: SxRecord; pillContainer: SxRecord; icon: { customSvgSize: number }; text: { fontSize: number; fontWeight: FontWeightKey } }
  >;
};

/**
 * Text takes a larger share of a small badge: a container of 16 gives 16 * 0.65 = 10.4, rounded to
 * 10, while 20 is no longer below the limit and gives 20 * 0.5 = 10.
 */
export const badgeTheme = (
  { onDefault, onInverse }: Record<ControlSurface, BadgeTones>,
  sizes: Readonly<Record<ElementSizeKey, ElementSizeEntry>>,
): BadgeRecord => ({
  colors: { onDefault: { base: onDefault.badge }, onInverse: { base: onInverse.badge } },
  disabledColors: { onDefault: onDefault.disabledBadge, onInverse: onInverse.disabledBadge },
  sizes: SizeGenerator(sizes).generate(({ container }) => ({
    container: { br: 'full' },
    pillContainer: { br: 'full', ph: Math.round(container / 4) },
    icon: { customSvgSize: Math.round(container * 0.6) },
    text: { fontSize: Math.round(container * (container < 20 ? 0.65 : 0.5)), fontWeight: 'strong' },
  })),
});
