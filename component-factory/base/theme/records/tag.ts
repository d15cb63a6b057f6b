import type { IconForm } from '../../icon/types.ts';
import type { ColorToken, ElementSizeKey, TypographyAppearance } from '../tokens.ts';

export type TagSize = 'xSmall' | 'small' | 'medium' | 'large' | 'xLarge';
export type TagShade = '100' | '50';
export type TagAppearance = 'info' | 'success' | 'error' | 'warning';

export type TagMeasures = {
  container: { ph: ElementSizeKey; br: ElementSizeKey };
  badge: { size: ElementSizeKey; layout: { marginLeft: number } };
  endIcon: {
    size: ElementSizeKey;
    sizeOverride?: { width: number; height: number };
    wrapperSx: { ml: ElementSizeKey; size?: ElementSizeKey };
  };
  icon: { size: ElementSizeKey; container: { styles: { marginRight: number } } };
  textAppearance: Record<'round' | 'square', TypographyAppearance>;
};
export type TagColors = {
  backgroundColor: ColorToken;
  contentColor: ColorToken;
  endIcon: { fill: ColorToken; wrapperBackgroundColor?: ColorToken };
  badge: { backgroundColor: ColorToken; contentColor: ColorToken };
};

export type TagRecord = {
  closeIconSource: IconForm;
  defaults: { shade: TagShade; size: TagSize; appearance: TagAppearance };
  size: Partial<Record<TagSize, TagMeasures>>;
  appearance: Record<TagShade, Record<TagAppearance, TagColors>>;
};
