/*
 * Builds the popup card theme from the tokens and the Check icon, adding horizontal and vertical
 * padding for three sizes and a solid bordered card at least 290 wide.
 */
import { popupCardTheme } from '@component-factory/base/theme';
import { Check } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

export const PopupCardTheme = popupCardTheme(
  tokens,
  { Check },
  {
    spacing: {
      small: { ph: 'mini', pv: 'xxxSmall' },
      medium: { ph: 'xxxSmall', pv: 'xSmall' },
      large: { ph: 'xSmall', pv: 'small' },
    },
    card: { elevation: 3, borderColor: 'color_01.80', borderWidth: 1, borderStyle: 'solid', minWidth: 290 },
  },
);
