import { Box, useBreakpoint, useScreenDimensions } from '@component-factory/base';
import { Button, ComposedElement, Modal, Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { useTranslation } from 'react-i18next';
import type { AuthRequestError } from '#credentials/types.ts';

type AuthenticatorModalProps = {
  visible: boolean;
  elevation?: number;
  requestError?: AuthRequestError;
  /** It has gone, whoever closed it. */
  onHide: () => void;
  /** The customer wants to continue. */
  onCloseModal: () => void;
};

const COLUMN = { flexDirection: 'column', alignItems: 'center' } as const;

export const AuthenticatorModal = ({ visible, elevation, requestError, onHide, onCloseModal }: AuthenticatorModalProps) => {
  const { t } = useTranslation();
  const { width } = useScreenDimensions();
  const isMobile = useBreakpoint() === 'mobile';
  return (
    <Modal visible={visible} elevation={elevation} onHide={onHide}>
      <Box
        styles={COLUMN}
        sx={{ br: 'xSmall', bg: 'color_01.50', shadow: 'shadow_02', ph: isMobile ? 'xSmall' : 'small', pv: 'small' }}
        style={{ width: Math.min(width - 32, 632) }}
      >
        <ComposedElement
          size="big"
          fill="color_02.100"
          icon={{ source: AurelleIconSet.Exclamation.Outline }}
          sx={{ borderWidth: 3, borderStyle: 'solid', borderColor: 'color_02.100', mb: 'xSmall' }}
        />
        <Typography appearance="subtitle-100-04" textAlign="center" sx={{ mb: 'nano' }}>
          {t('authenticatorBlock.error.genericTitle')}
        </Typography>
        <Typography appearance="body-100-02" textAlign="center">
          {requestError?.errorMessage || t('authenticatorBlock.error.genericDescription')}
        </Typography>
        <Box styles={{ ...COLUMN, width: '100%' }} sx={{ pt: 'xSmall' }}>
          <Button size="xLarge" fixedWidth={isMobile} onPress={onCloseModal}>
            {t('authenticatorBlock.error.continueButton')}
          </Button>
        </Box>
      </Box>
    </Modal>
  );
};
