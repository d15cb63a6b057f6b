export { PdfViewerContentEvents, type PdfViewerMessage, type PdfViewerPlace } from './content/PdfViewerMessage.ts';
export { downloadDocument } from './downloadDocument.ts';
export { PdfViewer, type PdfViewerProps } from './PdfViewer.tsx';
