/*
 * Describes a chip's theme and supplies the builders that fill it from a handful of values.
 * Measures come in three forms, default, rounded and squared, each with its own builder, and they
 * all share one border width and style. Colours are built apart from them, one state at a time, so
 * the border's colour arrives through chipState and not through the measures.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { ColorToken, ElementSizeKey, LengthText, PlainColor, TypographyAppearance, TypographyColorToken } from '../tokens.ts';
import type { TextLook } from './looks.ts';

export type ChipSize = 'xxxLarge' | 'xxLarge' | 'xLarge' | 'large' | 'medium' | 'small' | 'xSmall';
export type ChipVariant = 'light' | 'dark';
export type ChipAppearance = 'primary' | 'secondary' | 'tertiary';
export type ChipStatus = 'default' | 'hover' | 'pressed' | 'selected' | 'disabled' | 'focused';

type LineLook = TextLook & { numberOfLines: number };
export type ChipDefaultMeasures = {
  container: StyleRecord;
  composedElement: { size: ElementSizeKey; mode?: 'inner' | 'full' };
  label: LineLook;
  badge: { size: ElementSizeKey; container: StyleRecord };
  iconLeftContainer: StyleRecord;
  iconRightContainer: StyleRecord;
};
export type ChipRoundedMeasures = { container: StyleRecord; label: LineLook };
export type ChipSquaredMeasures = { container: StyleRecord; contentContainer: StyleRecord; label: TextLook; divider: StyleRecord };
/**
 * A size may lack the squared form, so code that reads it has to handle undefined.
 */
export type ChipMeasures = { default: ChipDefaultMeasures; rounded: ChipRoundedMeasures; squared?: ChipSquaredMeasures };

export type ChipState = {
  container: StyleRecord;
  icon: { fill?: PlainColor };
  badge: { backgroundColor?: ColorToken; contentColor?: ColorToken };
  label: { colorToken?: TypographyColorToken };
  squaredDivider: { backgroundColor: PlainColor };
  outline?: { outlineColor: PlainColor };
};
export type ChipStates = Record<ChipStatus, ChipState>;

export type ChipRecord = {
  /**
   * Sizes are partial, as are the appearances within a variant: a lookup can miss, though a
   * present appearance holds all six statuses.
   */
  sizes: Partial<Record<ChipSize, ChipMeasures>>;
  variants: Record<ChipVariant, Partial<Record<ChipAppearance, ChipStates>>>;
  /** The ring around a focused chip in a page. */
  outline: { outlineOffset: number; outlineStyle: 'solid'; outlineWidth: number };
};

/**
 * Spread last into each container, with the width fixed at 1 in every form; the colour is left to
 * the state.
 */
const border = { borderWidth: 1, borderStyle: 'solid' } as const;

type DefaultChip = {
  height: number;
  padding: LengthText;
  borderRadius: number;
  icon: ChipDefaultMeasures['composedElement'];
  label: TypographyAppearance;
  badge: ElementSizeKey;
  /** Between the label and what stands before and after it. */
  gap: number;
  endGap?: number;
};
/**
 * What remains after the named fields (height, padding and borderRadius) becomes the container, so
 * a field added to DefaultChip lands in its style unless it is taken out here. With a gap of 8 and
 * no endGap, the badge and both icons stand 8 from the label; an endGap of 4 moves only the right
 * icon. An endGap of 0 is kept, since the default replaces undefined alone.
 */
export const defaultChip = ({ icon, label, badge, gap, endGap = gap, ...container }: DefaultChip): ChipDefaultMeasures => ({
  container: { ...container, ...border },
  composedElement: icon,
  label: { appearance: label, numberOfLines: 1 },
  badge: { size: badge, container: { marginLeft: gap } },
  iconLeftContainer: { marginRight: gap },
  iconRightContainer: { marginLeft: endGap },
});

/**
 * One side serves as both width and height, so the box is square and borderRadius alone decides
 * how round it looks.
 */
export const roundedChip = (side: number, borderRadius: number, appearance: TypographyAppearance): ChipRoundedMeasures => ({
  container: { width: side, height: side, borderRadius, ...border },
  label: { appearance, numberOfLines: 1 },
});

type SquaredChip = {
  padding: LengthText;
  borderRadius: number;
  contentPadding: LengthText;
  contentHeight?: number;
  label: TypographyAppearance;
  divider: StyleRecord;
};
/**
 * Content padding goes to the left side only. The label carries no numberOfLines, unlike the other
 * two forms. The divider fills the height unless the given style sets its own, because that style
 * is spread after the default.
 */
export const squaredChip = ({
  padding,
  borderRadius,
  contentPadding,
  contentHeight,
  label,
  divider,
}: SquaredChip): ChipSquaredMeasures => ({
  container: { padding, borderRadius, ...border },
  contentContainer: { paddingLeft: contentPadding, height: contentHeight, justifyContent: 'space-between' },
  label: { appearance: label },
  divider: { height: '100%', ...divider },
});

type Look = {
  border: PlainColor;
  background?: PlainColor;
  icon?: PlainColor;
  label?: TypographyColorToken;
  badge?: ChipState['badge'];
  divider: PlainColor;
};
/**
 * Left-out colours stay undefined inside their objects, and badge falls back to an empty object,
 * so readers can reach into each part without a check. The result never holds an outline; a state
 * that needs a ring colour must have it added afterwards.
 */
export const chipState = ({ border: borderColor, background, icon, label, badge = {}, divider }: Look): ChipState => ({
  container: { borderColor, backgroundColor: background },
  icon: { fill: icon },
  badge,
  label: { colorToken: label },
  squaredDivider: { backgroundColor: divider },
});
