import type { StyleRecord } from '#styles/types.ts';
import type { PlainColor, TypographyAppearance, TypographyColorLevel } from '../tokens.ts';
import type { ComposedElementLook, TextLook } from './looks.ts';

export type TabsSize = 'small' | 'medium';
export type TabState = 'default' | 'selected';

export type TabsMeasures = {
  container: StyleRecord;
  tab: Record<TabState, { label: TextLook; container: StyleRecord; composedElement: ComposedElementLook }>;
  indicator: StyleRecord;
  underline?: StyleRecord;
};
export type TabsColors = {
  container: { backgroundColor: PlainColor };
  tab: Record<TabState, { label: Record<'default' | 'hover', TextLook>; composedElement: ComposedElementLook }>;
  indicator: { backgroundColor: PlainColor };
  underline?: { backgroundColor: PlainColor };
};

export type TabsRecord = {
  size: Partial<Record<TabsSize, TabsMeasures>>;
  variant: Record<'light' | 'dark', TabsColors>;
};

/** The look of both states, which differ in their label alone. */
export const tabStates = (
  [resting, selected]: [TypographyAppearance, TypographyAppearance],
  look: Pick<TabsMeasures['tab'][TabState], 'container' | 'composedElement'>,
): TabsMeasures['tab'] => ({
  default: { ...look, label: { appearance: resting } },
  selected: { ...look, label: { appearance: selected } },
});

type LabelColors = { default: TypographyColorLevel; hover?: TypographyColorLevel; selected: TypographyColorLevel };
export const tabColors = (label: LabelColors, composedElement: ComposedElementLook): TabsColors['tab'] => ({
  default: {
    label: { default: { colorsLevel: label.default }, hover: { colorsLevel: label.hover ?? label.default } },
    composedElement,
  },
  selected: { label: { default: { colorsLevel: label.selected }, hover: { colorsLevel: label.selected } }, composedElement },
});

/** An icon or count beside a tab's label. */
export const tabMark = (fill: PlainColor, colorsLevel: TypographyColorLevel, backgroundColor: PlainColor): ComposedElementLook => ({
  icon: { svgProps: { fill } },
  text: { props: { colorsLevel } },
  container: { styles: { backgroundColor } },
});
