import { Box, useCloseRequest, useHandler, useScreenDimensions } from '@component-factory/base';
import { useEffect, useRef, useState } from 'react';
import { PdfViewerContent, type PdfViewerContentProps } from './content/PdfViewerContent.tsx';
import type { PdfViewerContentEvents, PdfViewerPlace } from './content/PdfViewerMessage.ts';
import { DocumentContext, PdfViewerBackAction, PdfViewerCloseAction, PdfViewerDownloadAction } from './PdfViewerActions.tsx';
import { PdfViewerContainer, type PdfViewerContainerProps } from './PdfViewerContainer.tsx';
import { PdfViewerFailure } from './PdfViewerFailure.tsx';
import { PdfViewerFooter, type PdfViewerFooterProps, READ } from './PdfViewerFooter.tsx';
import { PdfViewerFullScreenToggle } from './PdfViewerFullScreenToggle.tsx';
import { PdfViewerHeader, type PdfViewerHeaderProps } from './PdfViewerHeader.tsx';
import { PdfViewerOverlay, type PdfViewerOverlayProps } from './PdfViewerOverlay.tsx';

export type PdfViewerProps = Pick<PdfViewerContainerProps, 'mode' | 'visible' | 'zIndex'> &
  Pick<PdfViewerContentProps, 'name' | 'resource' | 'renderLoader' | 'onStatusChange'> &
  Omit<PdfViewerHeaderProps, 'fullScreen' | 'zIndex'> &
  Omit<PdfViewerFooterProps, 'progress' | 'zIndex'> & {
    /** Called each time the reader comes to rest at the end; also the main action where that has no press of its own. */
    onComplete?: () => void;
    onLoad?: () => void;
    /** The document couldn't be had. */
    isMissing?: boolean;
    /** For a document that is missing or broken; the viewer draws it anew by itself. */
    onRetry?: () => void;
    /** What has been read stays read, wherever the reader goes from there. */
    lockButtonActionOnComplete?: boolean;
    overlay?: PdfViewerOverlayProps;
    /** How it begins. */
    fullScreen?: boolean;
    disableFullScreen?: boolean;
    fullScreenToggleLabel?: string;
    onFullScreenChange?: (isFullScreen: boolean) => void;
  };

/** A phone that is turned has less height, and leaves it to the document. */
const LOW = 480;

/** What has come of a document. */
type Outcome = { resource?: string; attempt: number; isShown: boolean };

/** How much of the document has been read, in per cent. */
const useReading = ({ type, lockButtonActionOnComplete, onComplete, overlay }: PdfViewerProps) => {
  const [progress, setProgress] = useState(0);
  const isLocked = useRef(false);
  const lockAt = ({ scroll }: PdfViewerPlace) => {
    if (lockButtonActionOnComplete && scroll.percentage >= READ) isLocked.current = true;
  };
  const follow = useHandler((place: PdfViewerPlace) => {
    if (type !== 'progress') return;
    lockAt(place);
    if (!isLocked.current) setProgress(place.scroll.percentage);
  });
  const covered = useRef<PdfViewerPlace>(undefined);
  const isCovered = overlay?.visible ?? false;
  const rest = useHandler((place: PdfViewerPlace) => {
    covered.current = isCovered ? place : undefined;
    if (isCovered) return;
    lockAt(place);
    if (!isLocked.current && place.scroll.percentage < READ) return;
    setProgress(100);
    onComplete?.();
  });
  useEffect(() => {
    if (!isCovered && covered.current) rest(covered.current);
  }, [isCovered, rest]);
  return { progress, follow, rest };
};

const Viewer = (props: PdfViewerProps) => {
  const { mode, visible, zIndex = 99, resource, renderLoader, overlay, fullScreenToggleLabel, isMissing, primaryAction } = props;
  const { progress, follow, rest } = useReading(props);
  const [attempt, setAttempt] = useState(0);
  const [outcome, setOutcome] = useState<Outcome>();
  const isKnown = outcome?.resource === resource && outcome?.attempt === attempt;
  const isShown = isKnown && outcome.isShown;
  const hasFailed = isMissing || (isKnown && !outcome.isShown);

  const isLow = useScreenDimensions().height < LOW;
  const [isFullScreen, setIsFullScreen] = useState(props.fullScreen ?? false);
  const toggleFullScreen = () => {
    setIsFullScreen(!isFullScreen);
    props.onFullScreenChange?.(!isFullScreen);
  };
  useCloseRequest({ isOpen: isFullScreen, elevation: zIndex, onCloseRequest: toggleFullScreen });

  const load = useHandler(() => {
    setOutcome({ resource, attempt, isShown: true });
    props.onLoad?.();
  });
  const fail = useHandler(() => setOutcome({ resource, attempt, isShown: false }));
  const changeStatus = useHandler((type: PdfViewerContentEvents) => props.onStatusChange?.(type));
  const retry = () => {
    setAttempt(attempt + 1);
    props.onRetry?.();
  };

  if (mode === 'full' && visible === false) return null;
  return (
    <DocumentContext value={isShown}>
      <PdfViewerContainer mode={mode} visible={visible} zIndex={zIndex}>
        <PdfViewerHeader
          {...props}
          fullScreen={isFullScreen || isLow}
          rightAction={isFullScreen ? <PdfViewerCloseAction onPress={toggleFullScreen} /> : props.rightAction}
          zIndex={zIndex + 1}
        />
        <Box styles={{ flex: 1, position: 'relative' }}>
          {hasFailed ? (
            <PdfViewerFailure onRetry={retry} />
          ) : (
            <PdfViewerContent
              key={attempt}
              name={props.name ?? props.title}
              resource={resource}
              renderLoader={renderLoader}
              onStatusChange={changeStatus}
              onLoad={load}
              onError={fail}
              onScroll={follow}
              onScrollEnd={rest}
            />
          )}
          {isShown && !props.disableFullScreen && (
            <PdfViewerFullScreenToggle toggle={isFullScreen} onPress={toggleFullScreen} label={fullScreenToggleLabel} />
          )}
          {overlay && !overlay.popout && <PdfViewerOverlay {...overlay} />}
        </Box>
        {!isFullScreen && (
          <PdfViewerFooter
            {...props}
            progress={progress}
            primaryAction={primaryAction && { onPress: props.onComplete, ...primaryAction, disabled: primaryAction.disabled || !isShown }}
            zIndex={zIndex + 1}
          />
        )}
      </PdfViewerContainer>
      {overlay?.popout && <PdfViewerOverlay {...overlay} />}
    </DocumentContext>
  );
};

/** A document to read: with a header, and below it how far the reader has come or what can be done with it. */
export const PdfViewer = Object.assign(Viewer, {
  Header: PdfViewerHeader,
  Footer: PdfViewerFooter,
  Content: PdfViewerContent,
  Overlay: PdfViewerOverlay,
  DownloadAction: PdfViewerDownloadAction,
  BackAction: PdfViewerBackAction,
  CloseAction: PdfViewerCloseAction,
});
