import type { IconForm } from '../../icon/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { PlainColor, PxText, SpacingToken } from '../tokens.ts';

type StepperLook = {
  totalCircleProgress: number;
  gap: SpacingToken;
  /** What the row or column moves by, to make room for the progress rings. */
  offset: number;
  bullet: { side: number; border: number; ring: { size: number; backgroundColor: PlainColor } } & Record<
    'checkPreviousVariationStyle' | 'forceProgressBar' | 'icon' | 'variations',
    unknown
  >;
  line: { spacing: PxText; borderRadius: PxText };
  subStepIcons: Record<'selected' | 'default' | 'disabled', IconForm>;
  labels: Record<'horizontal' | 'vertical' | 'subStep', unknown>;
};

export const stepperTheme = (
  { palette, spacing }: BrandTokens,
  { totalCircleProgress, gap, offset, bullet: { side, border, ring, ...bullet }, line, subStepIcons, labels }: StepperLook,
) => {
  const brand = palette.color_02[100];
  const rest = palette.color_01[90];
  const centred = { justifyContent: 'center', alignItems: 'center' };
  const spacer = { horizontal: { vertical: gap, horizontal: 's1' }, vertical: { horizontal: 's6', vertical: 's1' } };
  return {
    totalCircleProgress,
    spacer: { default: spacer, withProgress: spacer },
    bullet: {
      ...bullet,
      circularProgressBar: { ...ring, color: brand, lineCap: 'round', thickness: border },
      styles: { width: side, height: side, borderRadius: side / 2, ...centred, boxSizing: 'border-box' },
    },
    horizontal: {
      stepper: { marginTop: offset },
      elementContainer: { flexDirection: 'column', minWidth: 80, paddingLeft: spacing.s4, paddingRight: spacing.s4 },
      progressBar: {
        container: {
          ...line,
          bulletSize: `${side}px`,
          borderSize: `${border}px`,
          top: `${(side - border) / 2}px`,
          defaultColor: rest,
          completedColor: brand,
        },
        size: 'pico',
        animationProgressDuration: 200,
      },
      label: labels.horizontal,
    },
    vertical: {
      stepper: { marginLeft: offset },
      elementContainer: { flexDirection: 'row', minWidth: 80, marginBottom: spacing.s7 },
      subStep: {
        rootContainer: { marginLeft: spacing.s9, flexDirection: 'column' },
        iconContainer: { width: 24, height: 24, ...centred, marginRight: spacing.s4 },
        container: { marginBottom: spacing.s7, alignItems: 'center' },
        icon: {
          selected: { size: 'xSmall', icon: { source: subStepIcons.selected }, fill: brand },
          default: { size: 'xSmall', icon: { source: subStepIcons.default }, fill: brand },
          disabled: { size: 'nano', icon: { source: subStepIcons.disabled }, fill: rest },
        },
        label: labels.subStep,
      },
      label: labels.vertical,
    },
  };
};

export type StepperRecord = ReturnType<typeof stepperTheme>;
