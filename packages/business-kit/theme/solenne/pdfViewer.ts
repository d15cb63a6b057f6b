import { SolenneIconSet } from '@component-factory/icons';
import { Animations } from '#assets/Animations.ts';
import { everywhere, fullscreenContainers, pages, progress } from '#theme/pdfViewerParts.ts';
import type { PdfAction, PdfOverlayImage, PdfViewerTheme } from '#theme/types/PdfViewerTheme.ts';

const { ArrowLeft, Download, MobileCancel, MobileHorizontalDots, ZoomIn, ZoomOut } = SolenneIconSet;
const toggle = { size: 'small', fill: 'white' } as const;
const download: PdfAction = { type: 'link', size: 'large', endContent: Download.Fill };
const picture: PdfOverlayImage = { type: 'lottie', animationData: Animations.DocumentAnimation, width: 200, height: 70 };

export const pdfViewer: PdfViewerTheme = {
  content: {
    base: { ...pages.base, backgroundColor: '#BDC3CD80' },
    tablet: pages.tablet,
    mobile: { padding: '0px' },
    fullscreen: {
      buttonWithLabel: { container: fullscreenContainers.buttonWithLabel },
      button: {
        container: fullscreenContainers.button,
        expand: { ...toggle, icon: { source: ZoomIn.Outline } },
        collapse: { ...toggle, icon: { source: ZoomOut.Outline } },
      },
    },
  },
  overlay: {
    image: { mobile: picture, desktop: picture },
    text: { root: { props: { appearance: 'body-100-01', textAlign: 'center' } } },
    button: { root: { props: { appearance: 'primary', variant: 'dark', size: 'small' } } },
  },
  header: {
    container: {
      sx: {
        type: 'responsive',
        '@base': { flexDirection: 'row', width: '100%', bg: 'color_01.50', justifyContent: 'flex-end', shadow: 'shadow_04' },
        '@mobile': { p: 's6', pt: 's8' },
        '@tablet': { ph: 's7', justifyContent: 'space-around' },
        '@desktop': { p: 's7', alignItems: 'center' },
      },
      styles: { boxSizing: 'border-box' },
    },
    titleContainer: {
      sx: {
        type: 'responsive',
        '@base': { flexDirection: 'column', width: '100%', flex: 1, ph: 's7' },
        '@tablet': { maxWidth: 919 },
      },
    },
    text: {
      title: {
        textAlign: 'center',
        numberOfLines: 1,
        sx: { type: 'responsive', '@base': { appearance: 'subtitle-100-02' }, '@desktop': { appearance: 'headline-75-01' } },
      },
      subtitle: {
        textAlign: 'center',
        sx: {
          type: 'responsive',
          '@mobile': { appearance: 'subtitle-200-01', mt: 'small' },
          '@desktop': { appearance: 'subtitle-100-01', mt: 'micro' },
        },
      },
      description: {
        textAlign: 'center',
        sx: {
          type: 'responsive',
          '@base': { appearance: 'body-75-02', mt: 's2' },
          '@mobile': { appearance: 'body-100-01', mt: 'micro' },
        },
      },
    },
  },
  actions: {
    back: everywhere({ type: 'button', iconSource: ArrowLeft.Fill, appearance: 'primary-400', size: 'xSmall' }),
    download: {
      desktop: download,
      tablet: download,
      mobile: { type: 'button', iconSource: Download.Fill, appearance: 'primary-400', size: 'xSmall' },
    },
    close: everywhere({ type: 'button', iconSource: MobileCancel.Outline, appearance: 'primary-400', size: 'xSmall' }),
    more: everywhere({ type: 'button', iconSource: MobileHorizontalDots.Fill, appearance: 'primary-400' }),
  },
  footer: {
    container: {
      sx: {
        type: 'responsive',
        '@base': {
          flexDirection: 'column',
          alignItems: 'center',
          justifyContent: 'center',
          bg: 'color_01.50',
          shadow: 'shadow_04',
        },
        '@mobile': { pv: 's8', ph: 's6' },
        '@tablet': { pv: 's8', ph: 's8' },
      },
    },
    text: {
      disclaimer: { appearance: 'body-75-02', textAlign: 'center', sx: { maxWidth: 920, pt: 's4' } },
      footNote: {
        appearance: 'microcopy-75-01',
        textAlign: 'center',
        sx: { type: 'responsive', '@base': { maxWidth: 920 }, '@mobile': { pt: 's8', pb: 's4' } },
      },
    },
    button: {
      primary: { size: 'xLarge', fullWidth: false },
      secondary: { size: 'xLarge', fullWidth: false, appearance: 'outline' },
    },
    progress,
    action: {
      sx: {
        type: 'responsive',
        '@base': { width: '100%', alignItems: 'center' },
        '@mobile': { mt: 's6', mb: 's4', ph: 's6', flexDirection: 'column' },
        '@tablet': { mt: 's8', mb: 's4', ph: 's0', justifyContent: 'center', flexDirection: 'row-reverse' },
        '@desktop': { mb: 's0' },
      },
      styles: { boxSizing: 'border-box' },
    },
  },
};
