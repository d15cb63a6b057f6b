import { easings } from '#motion/easings/index.ts';
import type { SxColor } from '#styles/types.ts';
import type { ColorToken, ElementSizeKey, SurfaceVariant, TypographyAppearance } from '../tokens.ts';

export type SegmentedControlSize = 'small' | 'medium' | 'large';
export type SegmentedControlWidth = 'auto' | 'full';
export type SegmentedControlStatus = 'default' | 'selected' | 'hover';

export type SegmentedControlColors = {
  container: { bg: SxColor };
  icon: { fill: ColorToken };
  text: { color: ColorToken };
  badge: { backgroundColor: ColorToken; contentColor: ColorToken };
};
export type SegmentedControlVariant = Record<SegmentedControlStatus, SegmentedControlColors> & { focusedOutline: { color: ColorToken } };

type ItemBox = { ph: ElementSizeKey | 0; minWidth?: ElementSizeKey };
export type SegmentedControlMeasures = {
  container: { br: ElementSizeKey; p: ElementSizeKey };
  item: Record<SegmentedControlWidth, Record<'multipleElements' | 'onlyIcon', ItemBox>>;
  badge: { size: ElementSizeKey };
  icon: { size: ElementSizeKey };
  text: { appearance: TypographyAppearance };
  contentGap: ElementSizeKey;
};

export type SegmentedControlRecord = {
  layoutNuances: { badgeOnTheLeft: boolean; controlsWidth: SegmentedControlWidth };
  animation: { duration: number; easing: (t: number) => number };
  sizes: Record<SegmentedControlSize, SegmentedControlMeasures>;
  variants: Record<SurfaceVariant, SegmentedControlVariant>;
  focusedOutline: { width: number; offset: number };
};

export const segmentedControlTheme = (
  look: Pick<SegmentedControlRecord, 'layoutNuances' | 'sizes' | 'variants'>,
): SegmentedControlRecord => ({
  ...look,
  animation: { duration: 100, easing: easings.easeOutQuad },
  focusedOutline: { width: 2, offset: 0 },
});
