import type { ElementSizeKey, TypographyAppearance } from '@component-factory/base';
import { Alert, TextBlock } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { sumBy } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { TextWithAmounts } from '#widgets/amounts/TextWithAmounts.tsx';
import { SAVED_INVESTED_DETAIL_TRANSLATION_KEY } from '../constants.ts';
import type { SavedInvestedEntry } from '../useSavedInvestedData.ts';

interface Look {
  text: TypographyAppearance;
  bold: TypographyAppearance;
  amountSize: ElementSizeKey;
}

const useLook = createLook<Look>({
  tvq: { text: 'microcopy-100-02', bold: 'microcopy-100-04', amountSize: 'xxxSmall' },
  qx: { text: 'body-100-01', bold: 'body-100-01', amountSize: 'medium' },
});

/** What all months come to, while there is little to compare. */
export const AlertListHeader = ({ months }: { months: readonly SavedInvestedEntry[] }) => {
  const { t } = useTranslation();
  const look = useLook();
  const total = sumBy(months, ({ amount }) => amount);
  return (
    <Alert type="info">
      <TextWithAmounts
        text={t(`${SAVED_INVESTED_DETAIL_TRANSLATION_KEY}.disclaimer`, { months: months.length })}
        amounts={{ savedInvestedValue: total, average: total / months.length }}
        toElement={(floatValue) => (
          <TextBlock content={{ type: 'values', size: look.amountSize, floatValue, suffix: t('DMM.suffixValue') }} />
        )}
        baseProps={{ appearance: look.text }}
        tags={{ b: { appearance: look.bold } }}
      />
    </Alert>
  );
};
