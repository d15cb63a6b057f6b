import type { ElementSizeKey } from '@component-factory/base';
import { Alert } from '@component-factory/components';
import { NavRight } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import type { CategoryAggregate } from '#state/cycles/types.ts';
import { AlertWithAmounts } from '#widgets/amounts/AlertWithAmounts.tsx';

interface DisclaimerProps {
  uncategorizedCategory: CategoryAggregate;
  onPress: () => void;
}

const useAmountSize = createLook<ElementSizeKey>({ tvq: 'xxxSmall', qx: 'small' });

/** Says how much of the spending has no category, and leads to giving it one. */
export const Disclaimer = ({ uncategorizedCategory: { ocurrencesCount: transactions = 0, spentAmount = 0 }, onPress }: DisclaimerProps) => {
  const { t } = useTranslation();
  const texts = 'DMM.dashboard.categories.cardNotCategorized';
  return (
    <AlertWithAmounts
      text={t(`${texts}.${transactions > 1 ? 'textPlural' : 'textSingle'}`, { transactions })}
      amounts={{ spentAmount }}
      amountSize={useAmountSize()}
    >
      <Alert.Link middleContent={t(`${texts}.linkText`)} endContent={NavRight.Fill} onPress={onPress} />
    </AlertWithAmounts>
  );
};
