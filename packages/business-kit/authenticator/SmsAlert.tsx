import { Box, useScreenDimensions } from '@component-factory/base';
import { Alert, ComposableTypography, Link, Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import type { TextLook } from '#theme/types/TextLook.ts';
import { parseAlign } from './parseAlign.ts';
import type { AuthenticatorLayout } from './types.ts';

type SmsAlertProps = Pick<AuthenticatorLayout, 'align'> & { look: TextLook; onTalkToUsPress?: () => void };

/** Where customers change the number that codes are sent to. */
export const SmsAlert = ({ look: { baseProps, tags }, align, onTalkToUsPress }: SmsAlertProps) => {
  const { t } = useTranslation();
  const { width } = useScreenDimensions();
  const link = onTalkToUsPress && (
    <Typography {...baseProps}>
      {t('authenticatorBlock.sms.alert.separator')}
      <Link size="large" middleContent={t('authenticatorBlock.sms.alert.link')} onPress={onTalkToUsPress} />
    </Typography>
  );
  return (
    <Box
      styles={{ flexDirection: 'column', alignSelf: parseAlign(align) }}
      sx={{ mt: 'xSmall', mb: 'medium' }}
      style={align === 'left' ? undefined : { width: Math.min(440, width - 32), maxWidth: '100%' }}
    >
      <Alert type="info">
        <ComposableTypography
          text={t('authenticatorBlock.sms.alert.title')}
          baseProps={baseProps}
          tags={{ ...tags, ...(link && { link }) }}
        />
      </Alert>
    </Box>
  );
};
