import { useMultiLayerModalContext } from '@vantor/core/screen-kit/layers';
import { LinkedDocument, SHEET } from './LinkedDocument.tsx';

/** Shows documents that the conversation links to. */
export const usePdfViewer = () => {
  const { openSecondLayer } = useMultiLayerModalContext();
  return { openPdf: (address: string) => openSecondLayer(<LinkedDocument key={address} address={address} />, SHEET) };
};
