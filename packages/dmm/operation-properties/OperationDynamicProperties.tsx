import { Box, type SpacingToken } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { useSelector } from 'react-redux';
import { DmmPropertyType } from '#enums/DmmPropertyType.ts';
import { selectAccountOpenBankingData } from '#state/accounts/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { UpcomingPaymentTechnicalDetail } from '#state/payments/types.ts';
import { NONE } from '#state/none.ts';
import type { OperationProperty } from '#state/transactions/OperationProperty.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isExclusionRunning } from '#transactions/isExclusionRunning.ts';
import { OpenBank } from './OpenBank.tsx';
import { OperationDynamicPropertiesItem } from './OperationDynamicPropertiesItem.tsx';
import { TagsBlock } from './tags/TagsBlock.tsx';
import { TechnicalDetailButton } from './TechnicalDetailButton.tsx';
import { TransactionsHistory } from './TransactionsHistory.tsx';

interface OperationDynamicPropertiesProps {
  operationProperties?: readonly OperationProperty[];
  /** The one that is described, if it is one. */
  transaction?: DmmTransaction;
  /** Its tags' names by id. */
  tagsTransaction?: Readonly<Record<string, string>>;
  /** Of an upcoming payment; its button stands at the bottom of what holds the properties. */
  technicalDetail?: UpcomingPaymentTechnicalDetail;
  showLastDivider?: boolean;
  hideTags?: boolean;
}

interface Look {
  showDividers: boolean;
  /** Between the bank and the tags. */
  tagsTopSpacing: SpacingToken;
}

const useLook = createLook<Look>({
  tvq: { showDividers: true, tagsTopSpacing: 's5' },
  qx: { showDividers: false, tagsTopSpacing: 's7' },
});

const NO_TAGS = {};

/** What a transaction, an upcoming payment or a subscription tells about itself, as far as the service describes it. */
export const OperationDynamicProperties = ({
  operationProperties = NONE,
  transaction,
  tagsTransaction = NO_TAGS,
  technicalDetail,
  showLastDivider,
  hideTags = false,
}: OperationDynamicPropertiesProps) => {
  const { showDividers, tagsTopSpacing } = useLook();
  const bank = useSelector((state: DmmRootState) => selectAccountOpenBankingData(state, { accountId: transaction?.accountId ?? '' }));
  const history = operationProperties.find((property) => property.type === DmmPropertyType.TransactionsHistory)?.value ?? [];
  return (
    <>
      {bank && !isExclusionRunning(transaction) && <OpenBank {...bank} />}
      {!hideTags && (
        <Box sx={{ mt: bank ? tagsTopSpacing : 's0' }}>
          <TagsBlock transaction={transaction} tags={tagsTransaction} />
        </Box>
      )}
      {operationProperties.map((item, index) => (
        <OperationDynamicPropertiesItem
          key={item.label || index}
          item={item}
          index={index}
          operationProperties={operationProperties}
          transaction={transaction}
          showLastDivider={showLastDivider}
          hideDivider={!showDividers}
        />
      ))}
      {history.length > 0 && <TransactionsHistory transactions={history} />}
      {technicalDetail && <TechnicalDetailButton {...technicalDetail} />}
    </>
  );
};
