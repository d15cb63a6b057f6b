import type { ProgressBarRecord } from '@component-factory/base/theme';

export const ProgressBarTheme: ProgressBarRecord = {
  variant: {
    light: { container: { backgroundColor: 'color_01.70' }, content: { backgroundColor: 'color_02.100' } },
    dark: {
      container: { backgroundColor: (withAlpha) => withAlpha('color_01.50', 0.2) },
      content: { backgroundColor: 'color_01.50' },
    },
  },
  animation: { content: { width: { duration: 400, easing: { easingType: 'linear' } } } },
};
