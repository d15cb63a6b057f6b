/*
 * Describes the toast: a responsive container, start, middle and end content, status icons and
 * animations. Texts, end content and animations come from shared helpers, the rest from tokens.
 * Widths are given as functions, so they are worked out when called, not at module load.
 */
import type { IconForm } from '@component-factory/base/icon';
import { ScreenHelper } from '@component-factory/base/platform';
import { type PlainColor, toastAnimations, toastEnd, type ToastRecord, toastTexts } from '@component-factory/base/theme';
import { Check, Exclamation, NavClose } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const { palette, elementSize, spacingNumeric } = tokens;

/**
 * Warning and neutral use the same Exclamation icon, so the background colour is what tells them
 * apart.
 */
const status = (source: IconForm, backgroundColor: PlainColor) => ({
  icon: { icon: { source }, container: { styles: { backgroundColor } } },
});
/**
 * Applied to both the icon container and the progress indicator, which keeps the same distance to
 * the text whichever is shown.
 */
const besideText = { margin: `0px ${spacingNumeric.s5}px 0px 0px`, alignSelf: 'flex-start' } as const;
/**
 * Subtracts the container measure of a small element from the client width. From the tablet
 * breakpoint the result is capped at 536: 700 available gives 536, while 500 stays 500.
 */
const availableWidth = () => ScreenHelper.clientWidth - elementSize.small.container;

export const ToastTheme: ToastRecord = {
  container: {
    sx: {
      type: 'responsive',
      '@base': { p: 'mini', br: 'xSmall', bg: 'color_01.400', maxWidth: availableWidth },
      '@tablet': { p: 'xSmall', maxWidth: () => Math.min(availableWidth(), 536) },
    },
    animationHeight: elementSize.xxLarge.container,
  },
  startContent: {
    size: 'small',
    icon: { size: 'small', fill: palette.color_01[50] },
    circularProgressBar: {
      size: elementSize.medium.container,
      backgroundColor: 'transparent',
      variant: 'dark',
      lineCap: 'round',
      thickness: 2,
    },
    container: { sx: besideText, progressSx: besideText },
  },
  middleContent: {
    container: { flexDirection: 'column', justifyContent: 'center', flexShrink: 1, marginRight: 12 },
    ...toastTexts('body-100-04', 'body-75-02'),
  },
  endContent: toastEnd,
  feedbackStatus: {
    success: status(Check.Fill, palette.color_06[100]),
    error: status(NavClose.Fill, palette.color_03[100]),
    warning: status(Exclamation.Fill, palette.color_04[100]),
    neutral: status(Exclamation.Fill, palette.color_07[100]),
  },
  animations: toastAnimations(tokens),
};
