import { Box } from '@component-factory/base';
import { AlertSimple } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import type { NestraRootState } from '#state/NestraRootState.ts';

/** Keeps the customer from repeating a change without an answer while the bank may still make it. */
export const UnsureNotice = () => {
  const { t } = useTranslation();
  const isUnsure = useSelector(({ appState }: NestraRootState) => appState.nestra.isUnsure);
  if (!isUnsure) return null;
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's6', pv: 's4' }}>
      <AlertSimple severity="warning" text={t('nestra.unknownOutcome.wait')} />
    </Box>
  );
};
