import { Box } from '@component-factory/base';
import { Alert, ComposableTypography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { useShortAmount } from '#components/useAmountText.ts';
import { type Suggestion, toSuggestedAmounts } from '#rules/tip/useSuggestedRule.ts';
import { keepTogether } from '#texts/keepTogether.ts';

/** Says how much to put aside so that the goal is reached in time, in the second brand. */
export const AlertRule = (suggestion: Suggestion) => {
  const { t } = useTranslation();
  const write = useShortAmount();
  const { monthPeriod } = suggestion;
  const { perWeek, perMonth } = toSuggestedAmounts(suggestion);
  const week = perWeek && t('nestra.rules.tipBanner.withWeek', { week: write(perWeek) });
  const month = perMonth && t('nestra.rules.tipBanner.withMonth', { month: write(perMonth) });
  if (!week && !month) return null;
  const aim = monthPeriod ? t('nestra.rules.tipBanner.descriptionMonths', { monthPeriod }) : t('nestra.rules.tipBanner.description');
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ mh: 's7' }}>
      <Alert type="hint">
        <ComposableTypography
          text={keepTogether(`${aim}${[week, month].filter(Boolean).join(` ${t('nestra.rules.tipBanner.or')} `)}.`)}
          baseProps={{ appearance: 'subtitle-100-01' }}
          tags={{ b: { appearance: 'subtitle-100-02' } }}
        />
      </Alert>
    </Box>
  );
};
