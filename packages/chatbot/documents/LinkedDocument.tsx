import { Box, useSafeAreaInsets } from '@component-factory/base';
import { useFetch } from '@vantor/core/loading';
import { downloadDocument } from '@vantor/core/pdf-viewer';
import { useMultiLayerModalContext } from '@vantor/core/screen-kit/layers';
import { useState } from 'react';
import { ChatPdfPage } from './ChatPdfPage.tsx';

export const SHEET = { showCloseIcon: false };
/** The sheet covers the app to the top of the screen. */
const FULL_SHEET = { ...SHEET, customAnimationProps: { visible: { secondLayer: { spaceTop: 0, borderRadius: 0 } } } };

/** The last part of the address, without its ending. */
const nameOf = (address: string): string => /([^/?#]*?)(\.pdf)?([?#].*)?$/i.exec(address)?.[1] ?? '';

/** A document of the web, on the sheet over the conversation. */
export const LinkedDocument = ({ address }: { address: string }) => {
  const { closeSecondLayer, setMultiLayerModalProps } = useMultiLayerModalContext();
  const { data, error, isLoading, refetch } = useFetch(() => downloadDocument(address));
  const [isFullScreen, setIsFullScreen] = useState(false);
  const { top } = useSafeAreaInsets();
  return (
    <Box styles={{ flex: 1, flexDirection: 'column', paddingTop: isFullScreen ? top : 0 }}>
      <ChatPdfPage
        filename={nameOf(address)}
        pdfContent={isLoading ? undefined : data}
        isMissing={error !== undefined}
        onRetry={refetch}
        goBack={closeSecondLayer}
        onFullScreenChange={(isFull) => {
          setIsFullScreen(isFull);
          setMultiLayerModalProps(isFull ? FULL_SHEET : SHEET);
        }}
      />
    </Box>
  );
};
