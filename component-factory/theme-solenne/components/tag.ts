import type { ColorFamily, ColorToken, TagAppearance, TagColors, TagRecord, TagShade } from '@component-factory/base/theme';
import { Close } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { s2, s4 } = tokens.spacingNumeric;

const colors = (backgroundColor: ColorToken, contentColor: ColorToken, badge: TagColors['badge']): TagColors => ({
  backgroundColor,
  contentColor,
  endIcon: { fill: 'color_01.100', wrapperBackgroundColor: 'color_01.50' },
  badge,
});
const shades = (family: ColorFamily, onTint: ColorToken = `${family}.100`): Record<TagShade, TagColors> => ({
  100: colors(`${family}.100`, 'color_01.50', { backgroundColor: 'color_01.50', contentColor: `${family}.100` }),
  50: colors(`${family}.50`, onTint, { backgroundColor: `${family}.100`, contentColor: 'color_01.50' }),
});
const info = shades('color_02');
const error = shades('color_04');
// On their own tint, green and amber can't be read unless they are darker.
const success = shades('color_07', 'color_07.200');
const warning = shades('color_05', 'color_05.200');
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
