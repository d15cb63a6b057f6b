import { clamp, type WebView } from '@component-factory/base';
import { type RefObject, useMemo, useRef } from 'react';

export type PdfViewerCommands = {
  /** To a share of the way, in per cent. */
  scrollTo: (percentage: number) => void;
  /** In pixels. */
  scrollBy: (distance: number) => void;
  goToPage: (page: number) => void;
  nextPage: () => void;
  previousPage: () => void;
  firstPage: () => void;
  lastPage: () => void;
  zoomIn: () => void;
  zoomOut: () => void;
  restoreZoom: () => void;
};
export type Pages = { current: number; total: number };

const LARGEST_ZOOM = 3;
const ZOOM_STEP = 0.1;

export const viewportOf = (canZoom: boolean, limit = ''): string => `width=device-width, user-scalable=${canZoom ? `yes${limit}` : 'no'}`;

type Options = { webView: RefObject<WebView | null>; pages: RefObject<Pages>; renderScale: number; canZoom: boolean };

/** Each command runs in the page; what comes of it, the page tells. */
export const useReaderCommands = ({ webView, pages, renderScale, canZoom }: Options): PdfViewerCommands => {
  const zoomSteps = useRef(0);
  return useMemo(() => {
    const run = (command: string, value: number | string) =>
      webView.current?.injectJavaScript(`window.reader?.${command}(${JSON.stringify(value)}); true;`);
    const goToPage = (page: number) => {
      if (page !== pages.current.current) run('goToPage', page);
    };
    const zoomBy = (step: number) => {
      const most = Math.round((LARGEST_ZOOM - 1) / ZOOM_STEP);
      const next = clamp(zoomSteps.current + step, 0, most);
      if (next === zoomSteps.current) return;
      zoomSteps.current = next;
      run('zoom', Number((1 + next * ZOOM_STEP).toFixed(1)));
    };
    return {
      scrollTo: (percentage) => run('scrollTo', clamp(percentage, 0, 100)),
      scrollBy: (distance) => run('scrollBy', distance),
      goToPage,
      nextPage: () => pages.current.current < pages.current.total && goToPage(pages.current.current + 1),
      previousPage: () => pages.current.current > 1 && goToPage(pages.current.current - 1),
      firstPage: () => goToPage(1),
      lastPage: () => goToPage(pages.current.total),
      zoomIn: () => zoomBy(1),
      zoomOut: () => zoomBy(-1),
      restoreZoom: () => run('setViewport', viewportOf(canZoom, `, maximum-scale=${renderScale + zoomSteps.current}`)),
    };
  }, [webView, pages, renderScale, canZoom]);
};
