import { Box } from '@component-factory/base';
import { Alert, ComposableTypography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { type Suggestion, toSuggestedAmounts } from '#rules/tip/useSuggestedRule.ts';

/** Says how much to put aside so that the goal is reached in time, in the second brand. */
export const AlertRule = (suggestion: Suggestion) => {
  const { t } = useTranslation();
  const { perWeek: week, perMonth: month } = toSuggestedAmounts(suggestion);
  const parts = [week && t('nestra.rules.tipBanner.withWeek', { week }), month && t('nestra.rules.tipBanner.withMonth', { month })].filter(
    Boolean,
  );
  if (parts.length === 0) return null;
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ mh: 's7' }}>
      <Alert type="hint">
        <ComposableTypography
          text={`${t('nestra.rules.tipBanner.description')}${parts.join(` ${t('nestra.rules.tipBanner.or')} `)}.`}
          baseProps={{ appearance: 'subtitle-100-01' }}
          tags={{ b: { appearance: 'subtitle-100-02' } }}
        />
      </Alert>
    </Box>
  );
};
