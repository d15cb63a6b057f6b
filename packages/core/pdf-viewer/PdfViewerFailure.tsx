import { absoluteFillStyle, Box } from '@component-factory/base';
import { useTranslation } from 'react-i18next';
import { TryAgain } from '#screen-kit/failures/TryAgain.tsx';

const WHOLE = { flex: 1, justifyContent: 'center' } as const;

/** Stands in place of a document that can't be shown. */
export const PdfViewerFailure = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  return (
    <Box styles={absoluteFillStyle} sx={{ bg: 'color_01.50' }}>
      <TryAgain text={t('shared.document.failed')} label={t('shared.document.retry')} onPress={onRetry} styles={WHOLE} />
    </Box>
  );
};
