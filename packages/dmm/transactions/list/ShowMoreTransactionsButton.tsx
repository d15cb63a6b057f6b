import { Box } from '@component-factory/base';
import { Link } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useTransactionListContext } from '../context/TransactionListContext.ts';

/** Leads from a preview to all transactions. */
export const ShowMoreTransactionsButton = () => {
  const { t } = useTranslation();
  const { canOpen } = useDmmNavigation();
  const seeMore = useTransactionListContext((list) => list.handleSeeMoreTransactions);
  const { [IconsKeys.NavRightO]: endContent } = useGetMappingIcons();
  if (!canOpen(DMMPaths.DMM_TRANSACTIONS_LIST)) return null;
  return (
    <Box sx={{ mt: 's7', mb: 's8' }} styles={{ justifyContent: 'center' }}>
      <Link size="large" middleContent={t('DMM.transactions.seeMore')} endContent={endContent} onPress={seeMore} />
    </Box>
  );
};
