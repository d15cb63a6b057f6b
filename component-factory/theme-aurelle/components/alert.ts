/*
 * Describes alerts for four statuses. A small helper gives them the same spacing, corners and icon
 * ink, so a status chooses just its background, border colour and icon; text, links and buttons
 * are set once for the four.
 */
import type { IconForm } from '@component-factory/base/icon';
import { alertCloseButton, type AlertRecord, alertStatus, type ColorToken, type PlainColor } from '@component-factory/base/theme';
import { SuccessCircle, WarningCircle, WarningTriangle } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const { palette, spacingNumeric } = tokens;
/**
 * The two colours come in different forms: the background is a token name such as 'color_01.60',
 * while the border must be a resolved palette value because it is written straight into a border
 * string. A token name there would not be a valid CSS colour.
 */
const status = (backgroundColor: ColorToken, border: PlainColor, source: IconForm) =>
  alertStatus(
    { pv: 's7', ph: 's6', gap: 's4', borderRadius: 'xxxSmall', backgroundColor },
    source,
    palette.color_01[400],
    `1px solid ${border}`,
  );
/**
 * Typed from the info entry but reused for the four statuses, so an edit here reaches each of
 * them.
 */
const inlineLink: AlertRecord['inlineLink']['info'] = {
  type: 'responsive',
  '@base': { textAlign: 'start' },
  '@desktop': { appearance: 'body-100-03' },
  '@mobile': { appearance: 'body-75-03' },
};
/**
 * Shared by the desktop and mobile links, which differ only in size.
 */
const layout = { marginTop: spacingNumeric.s6 };

/**
 * Warning and error use the same triangle, so background and border alone tell them apart.
 */
export const AlertTheme: AlertRecord = {
  iconSize: { desktop: 'small', mobile: 'xSmall' },
  base: {
    info: status('color_01.60', palette.color_01[100], WarningCircle.Outline),
    success: status('color_06.50', palette.color_06[90], SuccessCircle.Outline),
    warning: status('color_05.50', palette.color_05[200], WarningTriangle.Outline),
    error: status('color_03.50', palette.color_03[80], WarningTriangle.Outline),
  },
  title: {
    type: 'responsive',
    '@base': { mb: 's4' },
    '@desktop': { appearance: 'body-100-04' },
    '@mobile': { appearance: 'body-75-04' },
  },
  description: {
    type: 'responsive',
    '@base': { textAlign: 'start' },
    '@desktop': { appearance: 'body-100-02' },
    '@mobile': { appearance: 'body-75-02' },
  },
  inlineLink: { info: inlineLink, success: inlineLink, warning: inlineLink, error: inlineLink },
  link: {
    hasVariants: false,
    desktop: { appearance: 'secondary', size: 'large', layout },
    mobile: { appearance: 'secondary', size: 'medium', layout },
  },
  closeButton: alertCloseButton(tokens),
  innerContainer: { pr: 'xSmall' },
  buttons: {
    container: { gap: 'xxxSmall', mt: 'xxxSmall' },
    propsList: [{ appearance: 'outline' }, { appearance: 'primary' }],
    size: 'small',
  },
};
