/*
 * Describes the coach mark: card, buttons, texts and index label, with light and dark colours and
 * a function that picks the theme by arrow. The close button and the index label share one
 * negative margin, which pulls them out towards opposite top corners of the card.
 */
import type { SxRecord } from '@component-factory/base/styles';
import { coachMarkArrow, type CoachMarkRecord } from '@component-factory/base/theme';
import { TooltipArrow } from '@component-factory/icons/solenne';

/** Half of the close button hangs over the card's padding. */
const overhang: SxRecord['mt'] = (sizeOf) => -sizeOf('xSmall').container / 2;

/**
 * An auto margin takes up the free space on its side, so ml pushes the close button to the right
 * and mr keeps the index label on the left. If the xSmall container measured 32, overhang would
 * give -16 at the top and on the outer side.
 */
export const CoachMarkTheme: CoachMarkRecord = {
  size: {
    arrowIcon: TooltipArrow.Factory({ size: 'small' }),
    button: { size: 'medium' },
    buttonSecondary: { appearance: 'ghost' },
    card: { sx: { br: 'micro', p: 'xSmall' } },
    closeButton: { size: 'xSmall', sx: { mt: overhang, mr: overhang, mb: 'mini', ml: 'auto' } },
    description: { appearance: 'body-100-01', sx: { textAlign: 'center' } },
    footerContainer: { sx: { justifyContent: 'center', gap: 'micro', mt: 'xxxSmall' } },
    indexLabel: {
      appearance: 'microcopy-75-03',
      placement: 'header',
      sx: { mt: overhang, ml: overhang, mr: 'auto', mb: 'mini' },
    },
    title: { appearance: 'body-200-02', sx: { textAlign: 'center', mb: 'pico' } },
  },
  variant: {
    dark: {
      card: { sx: { bg: 'color_01.50' } },
      closeButton: { appearance: 'secondary' },
      texts: { color: 'color_01.500' },
      idxLabel: { color: 'color_01.200' },
    },
    light: { card: { sx: { bg: 'color_01.60' } }, texts: { color: 'color_01.500' }, idxLabel: { color: 'color_01.200' } },
  },
  getThemeByArrow: coachMarkArrow('mini', 'small'),
};
