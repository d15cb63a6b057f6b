/*
 * Configures the stepper: numbered bullets, connecting line, sub-step icons and labels. A helper
 * gives the three bullet variations the same typography, check icon and padding, so they differ in
 * circle styles, label colour and icon fill alone.
 */
import { type PlainColor, stepperTheme, type TypographyColorToken } from '@component-factory/base/theme';
import { ArrowRight, Check, NavDot } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const white = tokens.palette.color_01[50];
const rest = tokens.palette.color_01[90];
const brand = tokens.palette.color_02[100];

/**
 * Fill is passed apart from the label token because the icon takes a palette colour and the label
 * a typography token. Callers keep the two in step with the circle.
 */
const bullet = (styles: Record<string, string>, colorToken: TypographyColorToken, fill: PlainColor) => ({
  styles,
  label: { appearance: 'body-100-04', colorToken },
  icon: { icon: { source: Check.Fill, svgProps: { fill } }, container: { styles: { padding: 3 } } },
});

/**
 * Default and disabled bullets are outlined, whereas selected is a solid brand disc and so needs a
 * white check. Among horizontal and vertical labels, disabled is the one status that names a
 * colour token; sub-steps share one appearance and vary by colour.
 */
export const StepperTheme = stepperTheme(tokens, {
  totalCircleProgress: 90,
  gap: 's4',
  offset: -5,
  bullet: {
    side: 32,
    border: 2,
    ring: { size: 42, backgroundColor: 'transparent' },
    checkPreviousVariationStyle: 'default',
    forceProgressBar: false,
    icon: { size: 'small' },
    variations: {
      default: bullet({ border: `1px solid ${brand}` }, 'interaction-01-100', brand),
      disabled: bullet({ border: `1px solid ${rest}` }, 'interaction-02-100', rest),
      selected: bullet({ backgroundColor: brand }, 'primary-dark', white),
    },
  },
  line: { spacing: '8px', borderRadius: '0px' },
  subStepIcons: { selected: ArrowRight.Fill, default: Check.Fill, disabled: NavDot.Fill },
  labels: {
    horizontal: {
      default: { appearance: 'microcopy-75-06' },
      disabled: { appearance: 'microcopy-75-06', colorToken: 'secondary-light' },
      selected: { appearance: 'microcopy-75-08' },
    },
    vertical: {
      default: { appearance: 'body-100-03' },
      disabled: { appearance: 'body-100-03', colorToken: 'secondary-light' },
      selected: { appearance: 'subtitle-100-04' },
    },
    subStep: {
      base: { appearance: 'body-100-03' },
      status: {
        default: { colorToken: 'interaction-02-500' },
        selected: { colorToken: 'interaction-01-100' },
        disabled: { colorToken: 'interaction-03-100' },
      },
    },
  },
});
