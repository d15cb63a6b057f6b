export { ChatPdfPage } from './ChatPdfPage.tsx';
export { usePdfViewer } from './usePdfViewer.tsx';
