/*
 * Holds the tones of controls and badges for a light and a dark surface, written as palette paths:
 * 'color_02.100' is level 100 of color_02. createBrandTheme decides which set serves the default
 * surface and which the inverse.
 */
import type { BadgeTones, ControlTones } from '@component-factory/base/theme';

type Tones = ControlTones & BadgeTones;

export const onLight: Tones = {
  empty: 'color_01.50',
  enabled: { outline: 'color_01.100', chosen: 'color_02.100' },
  hovered: { outline: 'color_02.100', chosen: 'color_02.200' },
  disabled: { outline: 'color_01.80', chosen: 'color_01.90' },
  error: { outline: 'color_03.100', chosen: 'color_03.100' },
  badge: { bg: 'color_02.100', color: 'color_01.50' },
  disabledBadge: { bg: 'color_01.90', color: 'color_01.50' },
};

/**
 * The badge inverts the light one: there white text stands on the brand colour, here brand text on
 * white.
 */
export const onDark: Tones = {
  empty: 'color_01.400',
  enabled: { outline: 'color_01.90', chosen: 'color_01.50' },
  hovered: { outline: 'color_01.50', chosen: 'color_01.80' },
  disabled: { outline: 'color_01.300', chosen: 'color_01.200' },
  error: { outline: 'color_03.80', chosen: 'color_03.70' },
  badge: { bg: 'color_01.50', color: 'color_02.100' },
  disabledBadge: { bg: 'color_01.200', color: 'color_01.80' },
};
