import { Box, useAnnouncement } from '@component-factory/base';
import { ComposedElement, Link, Typography } from '@component-factory/components';
import { Retry, WarningTriangle } from '@component-factory/icons/aurelle';
import { SkeletonLight } from '@vantor/core/widgets';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
import { RequestState } from '#constants/RequestState.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import type { TransactionsListProps } from '../list/TransactionsListProps.ts';

type SearchResultsHeaderProps = Pick<TransactionsListProps, 'totalAmount' | 'totalResults' | 'status' | 'onRetryFetchStatistics'>;

const Line = ({ children }: { children: ReactNode }) => (
  <Box sx={{ ph: 's7', mb: 's6', gap: 's5' }} styles={{ justifyContent: 'space-between', alignItems: 'center', minHeight: 24 }}>
    {children}
  </Box>
);

const Failure = ({ onRetry }: { onRetry?: () => void }) => {
  const { t } = useTranslation();
  const texts = 'DMM.transactionsSections.statistics';
  const text = t(`${texts}.errorLoadStatistics`);
  useAnnouncement(text);
  return (
    <Line>
      <Box sx={{ gap: 's4' }} styles={{ alignItems: 'center', flexShrink: 1 }} accessibility={{ accessibilityRole: 'alert' }}>
        <ComposedElement size="xSmall" icon={{ source: WarningTriangle.Outline }} fill="color_04.100" />
        <Typography appearance="body-75-02" colorToken="feedback-error-light" sx={{ flexShrink: 1 }}>
          {text}
        </Typography>
      </Box>
      <Link startContent={Retry.Outline} middleContent={t(`${texts}.retry`)} onPress={onRetry} />
    </Line>
  );
};

/** How many transactions a search has found, and their total. */
export const SearchResultsHeader = ({ totalAmount, totalResults, status, onRetryFetchStatistics }: SearchResultsHeaderProps) => {
  const { t } = useTranslation();
  const { params } = useRouteDMM();
  if (status?.statistics === RequestState.ERROR) return <Failure onRetry={onRetryFetchStatistics} />;
  if (params && 'showResultsHeader' in params && !params.showResultsHeader) return null;

  if (!status || status.statistics === RequestState.LOADING || status.transactions === RequestState.LOADING) {
    return (
      <Line>
        <SkeletonLight width={120} height={24} borderRadius={8} />
        <SkeletonLight width={87} height={24} borderRadius={8} />
      </Line>
    );
  }
  if (totalAmount === undefined || totalResults === undefined) return null;
  const label = totalResults === 1 ? 'labelSingleResult' : 'labelMultipleResults';
  return (
    <Line>
      <Typography appearance="body-100-02">{`${totalResults} ${t(`DMM.transactionsSections.searchResults.${label}`)}`}</Typography>
      <CurrencyWithPrivacy floatValue={totalAmount} signed size="xSmall" fontWeight="strong" privacyVariant="light" />
    </Line>
  );
};
