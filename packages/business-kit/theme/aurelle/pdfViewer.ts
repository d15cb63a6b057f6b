import { AurelleIconSet } from '@component-factory/icons';
import { Animations } from '#assets/Animations.ts';
import { Images } from '#assets/Images.tsx';
import { everywhere, fullscreenContainers, pages, progress } from '#theme/pdfViewerParts.ts';
import type { PdfAction, PdfViewerTheme } from '#theme/types/PdfViewerTheme.ts';

const { Download, NavClose, NavLeft, NavMoreH, Viewer } = AurelleIconSet;
const toggle = { size: 'small', fill: 'white', icon: { source: Viewer.Outline } } as const;
const back: PdfAction = { type: 'button', iconSource: NavLeft.Fill, appearance: 'primary-200' };
const download: PdfAction = { type: 'link', size: 'large', endContent: Download.Fill };

export const pdfViewer: PdfViewerTheme = {
  content: {
    base: { ...pages.base, backgroundColor: 'color_01.80' },
    tablet: pages.tablet,
    mobile: { padding: '8px' },
    fullscreen: {
      buttonWithLabel: { container: fullscreenContainers.buttonWithLabel },
      button: { container: fullscreenContainers.button, expand: toggle, collapse: toggle },
    },
  },
  overlay: {
    image: {
      mobile: { type: 'lottie', animationData: Animations.PdfWalkthrough, width: 70, height: 70 },
      desktop: { type: 'icon', icon: { source: Images.DocumentRead }, size: 'giant' },
    },
    text: {
      root: {
        props: {
          appearance: 'body-100-03',
          colorsLevel: 'backDarkPrimary',
          textAlign: 'center',
          styles: { marginTop: 16, marginBottom: 24 },
        },
      },
    },
    button: { root: { props: { appearance: 'primary', variant: 'dark', size: 'small' } } },
  },
  header: {
    container: {
      sx: {
        type: 'responsive',
        '@base': { flexDirection: 'row', width: '100%', bg: 'color_01.50', justifyContent: 'space-between', shadow: 'shadow_06' },
        '@mobile': { p: 's6', pt: 's8' },
        '@tablet': { ph: 's7' },
        '@desktop': { ph: 's8', alignItems: 'center' },
      },
      styles: { boxSizing: 'border-box' },
    },
    titleContainer: {
      sx: {
        type: 'responsive',
        '@base': { flexDirection: 'column', width: '100%', flex: 1, ph: 's4' },
        '@tablet': { ph: 's7' },
        '@desktop': { ph: 's6' },
      },
    },
    text: {
      title: {
        textAlign: 'center',
        numberOfLines: 1,
        sx: {
          type: 'responsive',
          '@mobile': { appearance: 'microcopy-100-07', mt: 'micro' },
          '@tablet': { appearance: 'microcopy-100-07', color: 'color_01.400' },
          '@desktop': { appearance: 'subtitle-200-02', mb: 'nano' },
        },
      },
      subtitle: {
        textAlign: 'center',
        numberOfLines: 2,
        sx: {
          type: 'responsive',
          '@mobile': { appearance: 'subtitle-100-04', mt: 'xxSmall' },
          '@desktop': { appearance: 'body-100-02', color: 'color_01.200', mt: 'nano' },
        },
      },
      description: {
        textAlign: 'center',
        numberOfLines: 2,
        sx: { type: 'responsive', '@base': { mt: 's2' }, '@mobile': { appearance: 'body-75-02' } },
      },
    },
  },
  actions: {
    back: { desktop: back, tablet: back, mobile: { type: 'button', iconSource: NavLeft.Outline, appearance: 'primary-400' } },
    download: {
      desktop: download,
      tablet: download,
      mobile: { type: 'button', iconSource: Download.Fill, appearance: 'primary-400', size: 'small' },
    },
    close: everywhere({ type: 'button', iconSource: NavClose.Outline, appearance: 'primary-400' }),
    more: everywhere({ type: 'button', iconSource: NavMoreH.Outline, appearance: 'primary-400' }),
  },
  footer: {
    container: {
      sx: {
        type: 'responsive',
        '@base': { flexDirection: 'column', alignItems: 'center', bg: 'color_01.50', shadow: 'shadow_06' },
        '@mobile': { pt: 's6', ph: 's7', pb: 's8' },
        '@desktop': { pt: 's7', ph: 's9', pb: 's9' },
      },
    },
    text: {
      disclaimer: { appearance: 'body-75-02', textAlign: 'center' },
      footNote: { appearance: 'body-75-02', textAlign: 'center' },
    },
    button: { primary: { size: 'xLarge', fixedWidth: true } },
    progress,
    action: {
      sx: {
        type: 'responsive',
        '@base': { width: '100%', justifyContent: 'center' },
        '@mobile': { mt: 's7', mb: 's4' },
        '@desktop': { mt: 's6', mb: 's0' },
      },
    },
  },
};
