import { Box } from '@component-factory/base';
import { Button, ComposableTypography, Lottie, TextBlock } from '@component-factory/components';
import { DateFormats, formatDate } from '@vantor/core/utilities';
import { ShadowCard } from '@vantor/core/widgets/shadow-card';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { Animations } from '#animations/index.ts';
import { MAX_LENGTH_INPUT_NUMBER } from '#constants/formLimits.ts';
import { type Suggestion, useSuggestedRule } from './useSuggestedRule.ts';

/** What the card has room for. */
const MAX_LENGTH = MAX_LENGTH_INPUT_NUMBER - 2;
const ON_DARK = { colorToken: 'primary-dark' } as const;

interface TipBannerRuleHeaderProps extends Pick<Suggestion, 'monthPeriod' | 'targetDate'> {
  amount: number;
  period: string;
}

const TipBannerRuleHeader = ({ amount, period, monthPeriod, targetDate }: TipBannerRuleHeaderProps) => {
  const { t } = useTranslation();
  const aim = monthPeriod
    ? t('nestra.rules.bannerActivateRule.infoMonthPeriod', { monthPeriod })
    : t('nestra.rules.bannerActivateRule.infoDate', { date: formatDate(DateFormats.DD_MM_AAAA_DETAILS, targetDate) });
  return (
    <Box styles={{ alignItems: 'center' }} sx={{ bg: 'color_02.100', pl: 's6', pr: 's4', gap: 's4' }}>
      <Box styles={{ flexDirection: 'column', flex: 1 }} sx={{ pv: 's5', gap: 's2' }}>
        <TextBlock
          variant="dark"
          content={{
            type: 'values',
            size: 'xLarge',
            floatValue: amount,
            hideDecimal: Number.isInteger(amount),
            suffix: t('nestra.currency'),
            additionalSuffix: period,
          }}
        />
        <ComposableTypography
          text={aim}
          baseProps={{ appearance: 'microcopy-100-02', ...ON_DARK }}
          tags={{ b: { appearance: 'microcopy-100-04', ...ON_DARK } }}
        />
      </Box>
      <Lottie animationData={Animations.getGraphRules()} width={88} height={88} />
    </Box>
  );
};

const TipBannerRuleFooter = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ alignItems: 'center' }} sx={{ bg: 'color_01.50', ph: 's6', pv: 's5', gap: 's6' }}>
      <Box styles={{ flexDirection: 'column', flex: 1 }}>
        <ComposableTypography
          text={t('nestra.rules.bannerActivateRule.infoFooter')}
          baseProps={{ appearance: 'microcopy-100-02' }}
          tags={{ b: { appearance: 'microcopy-100-04' } }}
        />
      </Box>
      <Button size="small" onPress={onPress}>
        {t('nestra.rules.bannerActivateRule.button')}
      </Button>
    </Box>
  );
};

export const TipBannerRuleTvq = (suggestion: Suggestion) => {
  const { amount, period, open } = useSuggestedRule(suggestion);
  if (!amount || String(amount).length > MAX_LENGTH) return null;
  const activate = () => {
    NestraFirebaseActionEventsCreators.timelineCreateRules.addSuggestedRule();
    open();
  };
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's6', mb: 's7' }}>
      <ShadowCard radius="xxxSmall">
        <Box styles={{ flexDirection: 'column', overflow: 'hidden' }} sx={{ br: 'xxxSmall' }}>
          <TipBannerRuleHeader amount={amount} period={period} {...suggestion} />
          <TipBannerRuleFooter onPress={activate} />
        </Box>
      </ShadowCard>
    </Box>
  );
};
