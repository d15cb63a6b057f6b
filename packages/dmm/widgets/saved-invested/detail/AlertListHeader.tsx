import type { ElementSizeKey } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { sumBy } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { AlertWithAmounts } from '#widgets/amounts/AlertWithAmounts.tsx';
import { SAVED_INVESTED_DETAIL_TRANSLATION_KEY } from '../constants.ts';
import type { SavedInvestedEntry } from '../useSavedInvestedData.ts';

const useAmountSize = createLook<ElementSizeKey>({ tvq: 'xxxSmall', qx: 'medium' });

/** What all months come to, while there is little to compare. */
export const AlertListHeader = ({ months }: { months: readonly SavedInvestedEntry[] }) => {
  const { t } = useTranslation();
  const total = sumBy(months, ({ amount }) => amount);
  return (
    <AlertWithAmounts
      text={t(`${SAVED_INVESTED_DETAIL_TRANSLATION_KEY}.disclaimer`, { months: months.length })}
      amounts={{ savedInvestedValue: total, average: total / months.length }}
      amountSize={useAmountSize()}
    />
  );
};
