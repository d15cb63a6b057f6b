import { useBreakpoint, useScreenDimensions, useSxColors } from '@component-factory/base';
import { usePdfViewerTheme } from '@vantor/business-kit';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { downloadDocument } from '../downloadDocument.ts';
import { createPage, type PageLook } from './createPage.ts';
import { loadScripts } from './loadScripts.ts';

const NARROW = 600;

const usePageLook = (): PageLook => {
  const { content } = usePdfViewerTheme();
  const breakpoint = useBreakpoint();
  const look = { ...content.base, ...(breakpoint !== 'desktop' && content[breakpoint]) };
  const [color] = useSxColors([look.backgroundColor]);
  return { ...look, backgroundColor: String(color) };
};

/** How sharp pages are drawn. */
export const useRenderScale = (): number => {
  const { width } = useScreenDimensions();
  return useState(width < NARROW ? 2 : 4)[0];
};

type Options = {
  /** What the document is called. */
  name?: string;
  /** In base64, or its address. */
  resource?: string;
  renderScale: number;
  viewport: string;
  onError: (error: unknown) => void;
};

/** The web page with the document, once all that it takes is there. */
export const useDocumentPage = ({ name, resource, renderScale, viewport, onError }: Options): { html: string } | undefined => {
  const [page, setPage] = useState<{ resource: string; source: { html: string } }>();
  const look = usePageLook();
  const { i18n } = useTranslation();

  const build = useEffectEvent(async (wanted: string) => {
    const options = { name, language: i18n.language, look, renderScale, viewport };
    const [scripts, document] = await Promise.all([loadScripts(), wanted.startsWith('http') ? downloadDocument(wanted) : wanted]);
    return { html: createPage({ ...options, document, scripts }) };
  });
  const fail = useEffectEvent(onError);

  useEffect(() => {
    if (!resource) return undefined;
    let isWanted = true;
    build(resource).then(
      (source) => isWanted && setPage({ resource, source }),
      (error: unknown) => isWanted && fail(error),
    );
    return () => {
      isWanted = false;
    };
  }, [resource]);

  return page?.resource === resource ? page?.source : undefined;
};
