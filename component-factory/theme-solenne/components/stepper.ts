import { type PlainColor, stepperTheme } from '@component-factory/base/theme';
import { ArrowRight, Check, Navigate, Tick } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { palette, spacing } = tokens;
const brand = palette.color_02[100];

const bullet = (line: PlainColor) => ({
  styles: { border: `3px solid ${line}` },
  label: { appearance: 'headline-75-01', colorToken: 'interaction-02-100' },
  icon: { icon: { source: Tick.Fill, svgProps: { fill: palette.color_01[50] } }, container: { styles: { backgroundColor: brand } } },
});
const inEachState = <T>(look: T) => ({ default: look, disabled: look, selected: look });
const colorToken = 'secondary-200-light';

export const StepperTheme = stepperTheme(tokens, {
  totalCircleProgress: 100,
  gap: 's5',
  offset: 0,
  bullet: {
    side: 40,
    border: 3,
    ring: { size: 40, backgroundColor: palette.color_01[80] },
    checkPreviousVariationStyle: 'selected',
    forceProgressBar: true,
    icon: { size: 'medium' },
    variations: { default: bullet(palette.color_01[80]), selected: bullet(brand) },
  },
  line: { spacing: spacing.s5, borderRadius: '1.5px' },
  subStepIcons: { selected: ArrowRight.Fill, default: Check.Outline, disabled: Navigate.Outline },
  labels: {
    horizontal: inEachState({
      sx: {
        type: 'responsive',
        '@base': { colorToken },
        '@desktop': { appearance: 'body-100-05' },
        '@tablet': { appearance: 'microcopy-75-01' },
        '@mobile': { appearance: 'microcopy-75-02' },
      },
    }),
    vertical: inEachState({ appearance: 'body-100-05', colorToken }),
    subStep: { base: { appearance: 'body-100-05' }, status: inEachState({ colorToken }) },
  },
});
