import { absoluteFillStyle, Box } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';

/** Stands in place of a document that can't be shown. */
export const PdfViewerFailure = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  return (
    <Box
      styles={{ ...absoluteFillStyle, flexDirection: 'column', alignItems: 'center', justifyContent: 'center' }}
      sx={{ p: 's7', gap: 24, bg: 'color_01.50' }}
    >
      <Typography appearance="body-100-02" textAlign="center">
        {t('shared.document.failed')}
      </Typography>
      <Button appearance="outline" size="medium" onPress={onRetry}>
        {t('shared.document.retry')}
      </Button>
    </Box>
  );
};
