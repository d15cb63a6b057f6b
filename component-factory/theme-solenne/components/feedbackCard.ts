/*
 * Describes the feedback card: a round-up of card, icon, title, message and a footer with two
 * actions. The icon's base holds size, fill and ring, and each kind of feedback adds only its
 * glyph. The close button is fully styled even though configuration turns it off.
 */
import type { FeedbackCardRecord } from '@component-factory/base/theme';
import { Camera, Close, Lightning, Phone, Tick, TrashClosed } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { palette, spacing } = tokens;
const { color_01: neutral, color_02: brand } = palette;

/**
 * In card, pt overrides p for the top side only, giving s10 there and s8 elsewhere. The close
 * button is positioned absolutely, so it takes no room in the layout, and its s5 margins move it
 * in from the top right corner. The icon's border has the same color_01 shade, 50, as the card, so
 * it reads as a gap around the disc. column-reverse stacks the footer's children from the bottom
 * up, so the first one ends up lowest.
 */
export const FeedbackCardTheme: FeedbackCardRecord = {
  configuration: { showStickerIcon: true, showCloseButton: false },
  card: { sx: { shadow: 'shadow_05', br: 'xSmall', p: 's8', pt: 's10', bg: 'color_01.50' } },
  closeButton: {
    size: 'xSmall',
    icon: { source: Close.Outline },
    fill: neutral[100],
    container: { styles: { backgroundColor: neutral[70] } },
    layout: { right: 0, top: 0, position: 'absolute', marginRight: spacing.s5, marginTop: spacing.s5 },
  },
  size: { feedbackIcon: { size: 'xxLarge', mode: 'inner' }, buttonSize: 'large', footer: { flexDirection: 'column' } },
  icon: {
    base: {
      size: 'xxxLarge',
      fill: neutral[50],
      container: {
        styles: {
          background: brand[100],
          border: `4px solid ${neutral[50]}`,
          justifyContent: 'center',
          alignItems: 'center',
        },
      },
    },
    success: { icon: { source: Tick.Outline } },
    contacts: { icon: { source: Phone.Outline } },
    photos: { icon: { source: Camera.Outline } },
    warning: { icon: { source: Lightning.Outline } },
    delete: { icon: { source: TrashClosed.Outline } },
  },
  footer: {
    spacer: 'xxxSmall',
    container: {
      sx: { mt: 's7', width: '100%', flexDirection: 'column-reverse', justifyContent: 'center', alignItems: 'center' },
    },
    primaryAction: { appearance: 'primary', fixedWidth: true, fullWidth: true },
    secondaryAction: { appearance: 'outline', fixedWidth: true, fullWidth: true },
  },
  font: {
    title: { text: { colorsLevel: 'primary', appearance: 'subtitle-100-02', textAlign: 'center', sx: { mb: 's4' } } },
    message: { text: { appearance: 'body-100-01', textAlign: 'center' } },
  },
};
