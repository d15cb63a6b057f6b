/*
 * Builds the theme record of a card: a full set of paper styles for the resting state, short
 * overrides for the interactive and selected states, and a centred divider line.
 */
import type { BrandTokens } from '../builders.ts';

/**
 * Overrides hold just what differs from default, so selectedHover carries both the hover elevation
 * of 3 and the selected border.
 */
export const genericCardTheme = ({ spacing }: BrandTokens) => ({
  paper: {
    default: {
      backgroundColor: 'color_01.50',
      minWidth: '400px',
      minHeight: '100px',
      radius: 'xSmall',
      transition: 'all 280ms',
      borderStyle: 'solid',
      borderColor: 'color_01.80',
      scale: 1,
      flexDirection: 'column',
    },
    hover: { elevation: 3, scale: 1.01 },
    pressed: { elevation: 1 },
    selected: { elevation: 2, borderColor: 'color_01.400' },
    selectedHover: { elevation: 3, borderColor: 'color_01.400', scale: 1.01 },
    selectedPressed: { elevation: 1, borderColor: 'color_01.400' },
  },
  dividerLine: { container: { width: '100%', padding: `${spacing.s7} 0px`, justifyContent: 'center' }, props: { size: '90%' } },
});

export type GenericCardRecord = ReturnType<typeof genericCardTheme>;
