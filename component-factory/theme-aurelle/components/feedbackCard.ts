/*
 * Lays out the feedback card: the card box, a close button pinned to its top right corner, a
 * status icon, texts and a footer with two actions. One brand colour drives the status icon.
 */
import type { FeedbackCardRecord } from '@component-factory/base/theme';
import { Check, Exclamation, Info, NavClose } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const { palette, spacing } = tokens;
/**
 * Colours both the ring and the glyph of the status icon, so the two stay equal.
 */
const brand = palette.color_02[100];

export const FeedbackCardTheme: FeedbackCardRecord = {
  configuration: { showStickerIcon: false, showCloseButton: true },
  card: { sx: { shadow: 'shadow_05', br: 'xSmall', p: 's8', bg: 'color_01.50' } },
  closeButton: {
    size: 'xSmall',
    icon: { source: NavClose.Outline },
    layout: { position: 'absolute', top: 0, right: 0, marginTop: spacing.s5, marginRight: spacing.s5 },
  },
  size: {
    feedbackIcon: { size: 'big', mode: 'inner', container: { styles: { marginBottom: spacing.s7, marginTop: spacing.s6 } } },
    buttonSize: 'xLarge',
    footer: { flexDirection: 'row' },
  },
  icon: {
    base: { container: { styles: { backgroundColor: 'transparent', border: `3px solid ${brand}` } }, fill: brand },
    success: { icon: { source: Check.Outline } },
    error: { icon: { source: NavClose.Outline } },
    info: { icon: { source: Info.Outline } },
    warning: { icon: { source: Exclamation.Outline } },
  },
  footer: {
    spacer: 'xxxSmall',
    container: {
      sx: {
        type: 'responsive',
        '@base': { mt: 's7', width: '100%', flexDirection: 'column-reverse', justifyContent: 'center', alignItems: 'center' },
        '@tablet': { flexDirection: 'row' },
      },
    },
    primaryAction: { appearance: 'primary', fullWidth: true },
    secondaryAction: { appearance: 'ghost', fullWidth: true },
  },
  font: {
    title: { text: { colorsLevel: 'primary', appearance: 'subtitle-100-04', textAlign: 'center', sx: { mb: 's2' } } },
    message: { text: { appearance: 'body-75-02', textAlign: 'center' } },
  },
};
