import { absoluteFillStyle, Box, toBinary, useSpringAction, WebView } from '@component-factory/base';
import { memo, type ReactElement, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { parseMessage, PdfViewerContentEvents, type PdfViewerMessage, type PdfViewerPlace } from './PdfViewerMessage.ts';
import { useDocumentPage, useRenderScale } from './useDocumentPage.ts';
import { type PdfViewerCommands, useReaderCommands, viewportOf } from './useReaderCommands.ts';

export type PdfViewerContentProps = {
  /** What the document is called, for who is read to. */
  name?: string;
  /** The document in base64, or its address. */
  resource?: string;
  /** Stands in place of a document that isn't drawn yet. */
  renderLoader?: () => ReactElement;
  disableZoom?: boolean;
  onLoad?: (place: PdfViewerPlace) => void;
  onScroll?: (place: PdfViewerPlace) => void;
  onScrollEnd?: (place: PdfViewerPlace) => void;
  /** 0 at the top, 1 at the end. */
  onScrolled?: (edge: 0 | 1) => void;
  onPageChange?: (place: PdfViewerPlace) => void;
  onStatusChange?: (type: PdfViewerContentEvents) => void;
  onError?: (error: { message: string }) => void;
  testID?: string;
  ref?: Ref<PdfViewerCommands>;
};

const SPRING_CONFIG = { tension: 210, friction: 20 };
const COVER = { ...absoluteFillStyle, flexDirection: 'column', overflow: 'hidden' } as const;

/** Links in a document lead nowhere. */
const isOwnPage = ({ url }: { url: string }) => url.startsWith('about:');

/** Lies over the document until that is drawn. */
const Cover = ({ isLifted, children }: { isLifted: boolean; children?: ReactNode }) => {
  const { source, signal, start } = useSpringAction({ visible: true, config: SPRING_CONFIG });
  useEffect(() => {
    void start(toBinary(!isLifted), !isLifted);
  }, [start, isLifted]);
  return (
    signal && (
      <Box.Animated styles={COVER} sx={{ bg: 'color_01.60' }} style={{ opacity: source }} pointerEvents="none">
        {children}
      </Box.Animated>
    )
  );
};

/** Draws a document in a web view and tells where its reader is. */
export const PdfViewerContent = memo(({ resource, renderLoader, disableZoom = false, testID, ref, ...props }: PdfViewerContentProps) => {
  const webView = useRef<WebView>(null);
  const pages = useRef({ current: 1, total: 0 });
  const status = useRef<PdfViewerContentEvents>(PdfViewerContentEvents.IDLE);
  const canZoom = !disableZoom;
  const renderScale = useRenderScale();
  const commands = useReaderCommands({ webView, pages, renderScale, canZoom });
  useImperativeHandle(ref, () => commands, [commands]);

  const fail = (error: unknown) => props.onError?.({ message: error instanceof Error ? error.message : String(error) });
  const page = useDocumentPage({ name: props.name, resource, renderScale, viewport: viewportOf(canZoom), onError: fail });
  const [drawn, setDrawn] = useState<typeof page>();

  const moveTo = (place: PdfViewerPlace) => {
    if (place.pages.current === pages.current.current) return;
    pages.current = place.pages;
    props.onStatusChange?.('PAGE_CHANGE');
    props.onPageChange?.(place);
  };

  const hear = (message: PdfViewerMessage) => {
    if (message.type !== status.current) props.onStatusChange?.(message.type);
    status.current = message.type;
    switch (message.type) {
      case 'SCROLLING':
        moveTo(message.payload);
        props.onScroll?.(message.payload);
        break;
      case 'IDLE':
        moveTo(message.payload);
        props.onScrollEnd?.(message.payload);
        break;
      case 'SCROLL_START':
        props.onScrolled?.(0);
        break;
      case 'SCROLL_COMPLETE':
        props.onScrolled?.(1);
        break;
      case 'PAGE_CHANGE':
        pages.current = message.payload.pages;
        props.onPageChange?.(message.payload);
        break;
      case 'ON_LOAD':
        pages.current = message.payload.pages;
        setDrawn(page);
        props.onLoad?.(message.payload);
        break;
      case 'ON_ERROR':
        fail(message.payload);
        break;
      default:
    }
  };

  return (
    <Box testID={testID} styles={{ width: '100%', height: '100%' }}>
      {page && (
        <WebView
          ref={webView}
          accessibilityLabel={props.name}
          source={page}
          originWhitelist={['*']}
          onShouldStartLoadWithRequest={isOwnPage}
          setSupportMultipleWindows={false}
          onMessage={({ nativeEvent }) => {
            const message = parseMessage(nativeEvent.data);
            if (message) hear(message);
          }}
          // The system may end a page that takes too much memory.
          onContentProcessDidTerminate={() => fail('The page has ended')}
          onRenderProcessGone={() => fail('The page has ended')}
        />
      )}
      <Cover isLifted={drawn !== undefined && drawn === page}>{renderLoader?.()}</Cover>
    </Box>
  );
});
