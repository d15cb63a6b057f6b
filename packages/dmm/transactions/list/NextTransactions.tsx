import { Box } from '@component-factory/base';
import { Link, Loader } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { RequestState } from '#constants/RequestState.ts';
import type { TransactionsListProps } from './TransactionsListProps.ts';

/** Stands below the rows while there are more to come. */
export const NextTransactions = ({ status, onEndReached }: Pick<TransactionsListProps, 'status' | 'onEndReached'>) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ justifyContent: 'center', paddingVertical: 9 }}>
      {status?.nextTransactionsPage === RequestState.ERROR ? (
        <Link middleContent={t('DMM.transactionsSections.statistics.retry')} onPress={onEndReached} />
      ) : (
        <Loader width={64} height={64} />
      )}
    </Box>
  );
};
