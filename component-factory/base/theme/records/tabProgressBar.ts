import type { BrandTokens } from '../builders.ts';

export const tabProgressBarTheme = ({ palette, spacing }: BrandTokens) => {
  const centred = { alternativeStyleProperties: { textAlign: 'center' } };
  const line = { position: 'absolute', height: 3 };
  return {
    tab: {
      container: { padding: `${spacing.s6} 0`, flexGrow: 1, justifyContent: 'center' },
      text: {
        active: { appearance: 'body-100-04', colorsLevel: 'primary', ...centred },
        default: { appearance: 'body-100-02', colorsLevel: 'primary', ...centred },
        disabled: { appearance: 'body-100-02', colorsLevel: 'neutralSecondary', ...centred },
      },
    },
    progressBar: {
      base: { ...line, backgroundColor: palette.color_01[70], width: '100%' },
      animated: { styles: { ...line, backgroundColor: palette.color_02[100] }, animationDuration: 250 },
    },
  };
};

export type TabProgressBarRecord = ReturnType<typeof tabProgressBarTheme>;
