/*
 * Defines how the five kinds of alert look. Two small helpers fix what the kinds have in common,
 * so the record itself lists little more than their colours and icons; title, links and buttons
 * are set once for all five.
 */
import type { IconForm } from '@component-factory/base/icon';
import {
  alertCloseButton,
  type AlertRecord,
  alertStatus,
  type ColorToken,
  type PlainColor,
  type TypographyColorToken,
} from '@component-factory/base/theme';
import { Alert, Information, LightBulb, Risk, Success } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { palette, spacingNumeric } = tokens;
/**
 * Padding, gap and corner are the same for each kind. The ground is a palette path but the icon
 * fill a resolved colour, so the two have to be matched by hand: info pairs 'color_02.50' with
 * color_02[100].
 */
const status = (backgroundColor: ColorToken, source: IconForm, fill: PlainColor) =>
  alertStatus({ pv: 's4', ph: 's4', gap: 's4', borderRadius: 'nano', backgroundColor }, source, fill);
const inlineLink = (colorToken: TypographyColorToken): AlertRecord['inlineLink']['info'] => ({
  textAlign: 'start',
  appearance: 'body-100-02',
  colorToken,
});

/**
 * A number from spacingNumeric, unlike the key 's4' that the helpers take. Desktop and mobile
 * links share this one object, so changing it moves both.
 */
const layout = { marginTop: spacingNumeric.s4 };

export const AlertTheme: AlertRecord = {
  iconAlignment: 'top',
  iconSize: { desktop: 'xSmall', mobile: 'xSmall' },
  base: {
    info: status('color_02.50', Information.Outline, palette.color_02[100]),
    success: status('color_07.50', Success.Outline, palette.color_07[100]),
    warning: status('color_05.50', Alert.Outline, palette.color_05[100]),
    error: status('color_04.50', Risk.Outline, palette.color_04[100]),
    hint: status('color_09.50', LightBulb.Outline, palette.color_09[100]),
  },
  title: { appearance: 'body-100-02', mb: 's1' },
  description: { textAlign: 'start', appearance: 'body-100-01', color: 'color_01.200' },
  inlineLink: {
    info: inlineLink('link-default-light'),
    success: inlineLink('feedback-success-200'),
    warning: inlineLink('feedback-warning-200'),
    error: inlineLink('feedback-error-light'),
    hint: inlineLink('feedback-hint-light'),
  },
  link: {
    hasVariants: true,
    desktop: { appearance: 'primary', size: 'small', layout },
    mobile: { appearance: 'primary', size: 'small', layout },
  },
  closeButton: alertCloseButton(tokens),
  innerContainer: { pr: 'small' },
  buttons: {
    container: { gap: 'micro', mt: 's4', mb: 'micro' },
    propsList: [{ appearance: 'outline' }, { appearance: 'primary' }],
    size: 'xSmall',
  },
};
