import type { IconForm } from '@component-factory/base/icon';
import { type PlainColor, toastAnimations, toastEnd, type ToastRecord, toastTexts } from '@component-factory/base/theme';
import { Alert, Error, Information, Success } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { palette, elementSize, spacing } = tokens;

const status = (source: IconForm, fill: PlainColor) => ({ icon: { icon: { source }, fill } });
const besideText = { mr: spacing.s4, mb: 'auto' } as const;

export const ToastTheme: ToastRecord = {
  container: {
    sx: {
      type: 'responsive',
      '@base': { width: '100%', maxWidth: 343, br: 'micro', bg: 'color_01.500', mh: 's6', pv: 's5', ph: 's4' },
    },
    animationHeight: elementSize.xxxLarge.container,
  },
  startContent: {
    size: 'xxSmall',
    icon: { size: 'xSmall' },
    circularProgressBar: {
      size: elementSize.small.container,
      backgroundColor: 'transparent',
      variant: 'dark',
      lineCap: 'round',
      thickness: 3,
    },
    container: { sx: besideText, progressSx: besideText },
  },
  middleContent: {
    container: { flexDirection: 'column', flexShrink: 1, marginRight: 12 },
    ...toastTexts('body-100-02', 'microcopy-100-01'),
  },
  endContent: toastEnd,
  feedbackStatus: {
    success: status(Success.Outline, palette.color_07[100]),
    error: status(Error.Outline, palette.color_04[100]),
    warning: status(Alert.Outline, palette.color_06[100]),
    neutral: status(Information.Outline, palette.color_02[100]),
  },
  animations: toastAnimations(tokens),
};
