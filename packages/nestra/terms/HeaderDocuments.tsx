import { Box } from '@component-factory/base';
import { ComposedElement, Typography, useActionLabels } from '@component-factory/components';
import { Check, NavClose } from '@component-factory/icons/aurelle';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface HeaderDocumentsProps {
  handleCloseModal: () => void;
}

const HeaderDocumentsTvq = () => {
  const { t } = useTranslation();
  return (
    <Box styles={{ width: '100%', alignItems: 'center' }} sx={{ ph: 's7', pv: 's5', gap: 's4', bg: 'color_01.60' }}>
      <ComposedElement size="xSmall" icon={{ source: Check.Fill }} fill="color_02.100" />
      <Typography appearance="body-75-02" alternativeStyleProperties={{ flexShrink: 1 }}>
        {t('nestra.security.readConfirmation')}
      </Typography>
    </Box>
  );
};

const HeaderDocumentsQx = ({ handleCloseModal }: HeaderDocumentsProps) => {
  const { close } = useActionLabels();
  return (
    <Box styles={{ position: 'absolute', top: 0, right: 16, zIndex: 1 }}>
      <ComposedElement
        size="small"
        icon={{ source: NavClose.Fill }}
        fill="color_01.500"
        sx={{ bg: 'color_01.60' }}
        onPress={handleCloseModal}
        accessibility={{ accessibilityLabel: close }}
      />
    </Box>
  );
};

/** Stands at the top of the drawer in which the terms are confirmed. */
export const HeaderDocuments = withMultiApp({ tvq: HeaderDocumentsTvq, qx: HeaderDocumentsQx });
