import { Box } from '@component-factory/base';
import { PdfViewer, type PdfViewerProps } from '@vantor/core/pdf-viewer';
import { sharePdfFile } from '@vantor/core/phone';
import { PDFLoadingSkeleton } from '@vantor/core/widgets/skeletons';
import { useTranslation } from 'react-i18next';

interface ChatPdfPageProps extends Pick<PdfViewerProps, 'isMissing' | 'onRetry' | 'onFullScreenChange'> {
  /** What the document is called when it is shared. */
  filename: string;
  /** In base64; absent while it is on its way. */
  pdfContent?: string;
  goBack: () => void;
  onClickSharePdf?: () => void;
}

const drawLoader = () => <PDFLoadingSkeleton />;

/** A document to read and to take along. */
export const ChatPdfPage = ({ filename, pdfContent = '', goBack, onClickSharePdf, ...viewer }: ChatPdfPageProps) => {
  const { t } = useTranslation();
  const share = () => {
    onClickSharePdf?.();
    sharePdfFile(filename, pdfContent).catch((error: unknown) => console.error('Chatbot: a document was not shared', error));
  };
  return (
    <Box styles={{ flex: 1, flexDirection: 'column' }}>
      <PdfViewer
        {...viewer}
        mode="full"
        name={filename}
        title={t('chatbot.onboarding.conditionSlide2.pdf')}
        resource={pdfContent}
        renderLoader={drawLoader}
        leftAction={<PdfViewer.BackAction onPress={goBack} />}
        rightAction={<PdfViewer.DownloadAction onPress={share} />}
      />
    </Box>
  );
};
