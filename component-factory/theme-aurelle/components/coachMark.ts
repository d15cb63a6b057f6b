/*
 * Sets the coach mark's sizes, its two colour variants and the arrow lookup. Layout is shared by
 * both variants, which change colours and nested button variants only.
 */
import { coachMarkArrow, type CoachMarkRecord } from '@component-factory/base/theme';
import { TooltipArrow } from '@component-factory/icons/aurelle';

/**
 * The light variant puts 'color_01.50' text on a 'color_01.400' card, which is why its button and
 * close button ask for their 'dark' variant. The dark variant has the 'color_01.50' card and
 * leaves those buttons unset.
 */
export const CoachMarkTheme: CoachMarkRecord = {
  size: {
    arrowIcon: TooltipArrow.Factory({ size: 'xxxSmall' }),
    button: { size: 'small' },
    buttonSecondary: { appearance: 'ghost' },
    card: { sx: { br: 'xxxSmall', p: 'xSmall' } },
    closeButton: { size: 'xxxSmall', iconWeight: 1, sx: { ml: 'auto', mb: 'nano' } },
    description: { appearance: 'body-100-02' },
    footerContainer: { sx: { justifyContent: 'flex-end', gap: 'xxxSmall', mt: 'xxxSmall' } },
    indexLabel: { appearance: 'microcopy-100-02', placement: 'footer', sx: { mr: 'auto' } },
    title: { appearance: 'subtitle-100-04', sx: { mb: 'micro' } },
  },
  variant: {
    dark: { card: { sx: { bg: 'color_01.50' } }, idxLabel: { color: 'color_01.200' } },
    light: {
      card: { sx: { bg: 'color_01.400' } },
      texts: { color: 'color_01.50' },
      idxLabel: { color: 'color_01.80' },
      button: { variant: 'dark' },
      closeButton: { variant: 'dark' },
    },
  },
  getThemeByArrow: coachMarkArrow('xSmall', 'xxxSmall'),
};
