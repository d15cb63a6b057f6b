import type { ColorFamily, ColorToken, TagAppearance, TagColors, TagRecord, TagShade } from '@component-factory/base/theme';
import { Close } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { s2, s4 } = tokens.spacingNumeric;

const colors = (backgroundColor: ColorToken, contentColor: ColorToken): TagColors => ({
  backgroundColor,
  contentColor,
  endIcon: { fill: 'color_01.100', wrapperBackgroundColor: 'color_01.50' },
  badge: { backgroundColor: contentColor, contentColor: contentColor === 'color_01.50' ? backgroundColor : 'color_01.50' },
});
const shades = (family: ColorFamily): Record<TagShade, TagColors> => ({
  100: colors(`${family}.100`, 'color_01.50'),
  50: colors(`${family}.50`, `${family}.200`),
});
const [info, success, error, warning] = [shades('color_02'), shades('color_07'), shades('color_04'), shades('color_05')];
const shade = (key: TagShade): Record<TagAppearance, TagColors> => ({
  info: info[key],
  success: success[key],
  error: error[key],
  warning: warning[key],
});

export const TagTheme: TagRecord = {
  closeIconSource: Close.Outline,
  defaults: { shade: '100', size: 'medium', appearance: 'success' },
  size: {
    xSmall: {
      container: { ph: 'micro', br: 'nano' },
      badge: { size: 'mini', layout: { marginLeft: s2 } },
      endIcon: { size: 'micro', wrapperSx: { ml: 'micro', size: 'mini' } },
      icon: { size: 'xxxSmall', container: { styles: { marginRight: s2 } } },
      textAppearance: { round: 'microcopy-25-05', square: 'microcopy-75-06' },
    },
    small: {
      container: { ph: 'micro', br: 'nano' },
      badge: { size: 'xxxSmall', layout: { marginLeft: s2 } },
      endIcon: { size: 'micro', wrapperSx: { ml: 'micro', size: 'xxxSmall' } },
      icon: { size: 'xxxSmall', container: { styles: { marginRight: s2 } } },
      textAppearance: { round: 'microcopy-75-06', square: 'microcopy-100-06' },
    },
    medium: {
      container: { ph: 'mini', br: 'micro' },
      badge: { size: 'xxSmall', layout: { marginLeft: s4 } },
      endIcon: { size: 'xxxSmall', sizeOverride: { height: 10, width: 10 }, wrapperSx: { ml: 'micro', size: 'xxSmall' } },
      icon: { size: 'xxSmall', container: { styles: { marginRight: s4 } } },
      textAppearance: { round: 'microcopy-100-06', square: 'body-100-06' },
    },
    large: {
      container: { ph: 'xxxSmall', br: 'micro' },
      badge: { size: 'xSmall', layout: { marginLeft: s4 } },
      endIcon: { size: 'mini', wrapperSx: { ml: 'xxxSmall', size: 'xSmall' } },
      icon: { size: 'xSmall', container: { styles: { marginRight: s4 } } },
      textAppearance: { round: 'body-100-06', square: 'body-200-05' },
    },
  },
  appearance: { 100: shade('100'), 50: shade('50') },
};
