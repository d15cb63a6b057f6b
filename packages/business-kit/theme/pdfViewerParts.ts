import type { BoxLook, PdfAction, PdfViewerTheme } from './types/PdfViewerTheme.ts';

/** What the brands' documents have in common. */

export const everywhere = (action: PdfAction): PdfViewerTheme['actions']['back'] => ({ desktop: action, tablet: action, mobile: action });

const round = {
  br: 'large',
  height: 'large',
  width: 'large',
  alignItems: 'center',
  justifyContent: 'center',
  position: 'absolute',
} as const;

export const fullscreenContainers: Record<'buttonWithLabel' | 'button', BoxLook> = {
  buttonWithLabel: { sx: { ...round, left: 0, right: 0, margin: 'auto', bottom: 24 } },
  button: {
    sx: {
      type: 'responsive',
      '@base': { ...round, right: 0, bottom: 0, bg: (withAlpha) => withAlpha('color_01.500', 0.8) },
      '@mobile': { mr: 'xxxSmall', mb: 'xxxSmall' },
      '@tablet': { mr: 'xSmall', mb: 'xSmall' },
    },
  },
};

export const pages = {
  base: { padding: '40px 52px', spacing: '8px' },
  tablet: { padding: '40px 20px' },
} as const;

export const progress: BoxLook = {
  sx: {
    type: 'responsive',
    '@base': { height: 4, width: '100%', maxWidth: 340 },
    '@mobile': { mt: 's5', mb: 's4' },
    '@desktop': { mt: 's6', mb: 's6' },
  },
};
