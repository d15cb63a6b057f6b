import { popupCardTheme } from '@component-factory/base/theme';
import { Check } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

export const PopupCardTheme = popupCardTheme(
  tokens,
  { Check },
  {
    spacing: { small: { ph: 's5', pv: 's6' }, medium: { ph: 's6', pv: 's7' }, large: { ph: 's7', pv: 's8' } },
    card: { elevation: 3 },
  },
);
