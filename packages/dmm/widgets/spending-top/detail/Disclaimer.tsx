import type { ElementSizeKey, TypographyAppearance } from '@component-factory/base';
import { Alert, TextBlock } from '@component-factory/components';
import { NavRight } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import type { CategoryAggregate } from '#state/cycles/types.ts';
import { TextWithAmounts } from '#widgets/amounts/TextWithAmounts.tsx';

interface DisclaimerProps {
  uncategorizedCategory: CategoryAggregate;
  onPress: () => void;
}

interface Look {
  amountSize: ElementSizeKey;
  text: TypographyAppearance;
  bold: TypographyAppearance;
}

const useLook = createLook<Look>({
  tvq: { amountSize: 'xxxSmall', text: 'microcopy-100-02', bold: 'microcopy-100-04' },
  qx: { amountSize: 'small', text: 'body-100-01', bold: 'body-100-01' },
});

/** Says how much of the spending has no category, and leads to giving it one. */
export const Disclaimer = ({ uncategorizedCategory: { ocurrencesCount: transactions = 0, spentAmount = 0 }, onPress }: DisclaimerProps) => {
  const { t } = useTranslation();
  const look = useLook();
  const texts = 'DMM.dashboard.categories.cardNotCategorized';
  return (
    <Alert type="info">
      <TextWithAmounts
        text={t(`${texts}.${transactions > 1 ? 'textPlural' : 'textSingle'}`, { transactions })}
        amounts={{ spentAmount }}
        toElement={(floatValue) => (
          <TextBlock content={{ type: 'values', size: look.amountSize, floatValue, suffix: t('DMM.suffixValue') }} />
        )}
        baseProps={{ appearance: look.text }}
        tags={{ b: { appearance: look.bold } }}
      />
      <Alert.Link middleContent={t(`${texts}.linkText`)} endContent={NavRight.Fill} onPress={onPress} />
    </Alert>
  );
};
