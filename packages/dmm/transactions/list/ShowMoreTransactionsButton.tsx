import { Box } from '@component-factory/base';
import { Link } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';

export const ShowMoreTransactionsButton = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <Box sx={{ mt: 's7', mb: 's8' }} styles={{ justifyContent: 'center' }}>
      <Link
        size="large"
        middleContent={t('DMM.transactions.seeMore')}
        endContent={useGetMappingIcons()[IconsKeys.NavRightO]}
        onPress={onPress}
      />
    </Box>
  );
};
