import { Box } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';

/** Stands in place of what couldn't be read. */
export const TryAgain = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ p: 's7', gap: 's7' }}>
      <Typography appearance="body-100-02" textAlign="center">
        {t('nestra.genericError.title')}
      </Typography>
      <Button appearance="outline" size="medium" onPress={onPress}>
        {t('nestra.tryAgain')}
      </Button>
    </Box>
  );
};
