import { Box } from '@component-factory/base';
import { LinearGradient, Typography } from '@component-factory/components';
import { useDayOfWeekShort } from '@vantor/core/screen-kit';
import { getUTCDate } from '@vantor/core/utilities';
import { useSelector } from 'react-redux';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
import { selectCategoryName } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getTransactionCategoryId } from '#state/transactions/getTransactionCategoryId.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { getTruncatedDescription } from '#utilities/getTruncatedDescription.ts';
import { useGetTextBlockAmountSize } from '#widgets/amounts/useGetTextBlockAmountSize.ts';

interface OffCycleTransactionRowProps {
  transaction: DmmTransaction;
  /** There may be more below it. */
  isFaded: boolean;
}

const LONGEST_DESCRIPTION = 26;
const FADE = [
  { value: 'color_01.50', opacity: 0 },
  { value: 'color_01.50', opacity: 100 },
] as const;

const DateBadge = ({ date }: { date: string }) => {
  const { toDayOfWeekShort } = useDayOfWeekShort();
  return (
    <Box
      styles={{ flexDirection: 'column', alignItems: 'center', justifyContent: 'center', width: 48, height: 48 }}
      sx={{ bg: 'color_01.400', br: 'micro', p: 's2', mr: 's5' }}
    >
      <Typography appearance="microcopy-25-05" colorToken="primary-dark">
        {toDayOfWeekShort(date)}
      </Typography>
      <Typography appearance="subtitle-100-03" colorToken="primary-dark" sx={{ mt: 'sN1' }}>
        {getUTCDate(date).getUTCDate()}
      </Typography>
    </Box>
  );
};

/** A transaction that may belong to the new cycle. */
export const OffCycleTransactionRow = ({ transaction, isFaded }: OffCycleTransactionRowProps) => {
  const { amount, customerFacingDate, description } = transaction;
  const categoryName = useSelector((state: DmmRootState) => selectCategoryName(state, getTransactionCategoryId(transaction)));
  const { valueSize } = useGetTextBlockAmountSize({ key: 'xxSmall' });
  return (
    <Box accessibility={{ native: { accessible: true } }} styles={{ alignItems: 'center' }} sx={{ pb: 's7' }}>
      <DateBadge date={customerFacingDate} />
      <Box styles={{ flexDirection: 'column', flex: 2 }} sx={{ mr: 's4', mt: 's4', mb: 's2' }}>
        <Typography appearance="microcopy-100-07" colorToken="primary-light">
          {getTruncatedDescription(description, LONGEST_DESCRIPTION)}
        </Typography>
        <Typography appearance="microcopy-100-02" colorToken="secondary-light" numberOfLines={1}>
          {categoryName}
        </Typography>
      </Box>
      <CurrencyWithPrivacy floatValue={amount} size={valueSize(amount)} signed fontWeight="semiStrong" privacyVariant="light" />
      {isFaded && (
        <Box pointerEvents="none" styles={{ position: 'absolute', left: 0, width: '100%', height: 64 }}>
          <LinearGradient colors={FADE} angle={180} />
        </Box>
      )}
    </Box>
  );
};
