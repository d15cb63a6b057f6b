import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useAmountText } from '#components/useAmountText.ts';
import { BannerTipAlert } from '#vault/banners/BannerTipAlert.tsx';
import { TipBannerRuleTvq } from './TipBannerRuleTvq.tsx';
import { type Suggestion, useSuggestedRule } from './useSuggestedRule.ts';

const TipBannerRuleQx = (suggestion: Suggestion) => {
  const { t } = useTranslation();
  const toText = useAmountText();
  const { amount, period, open } = useSuggestedRule(suggestion);
  if (!amount) return null;
  return (
    <BannerTipAlert
      infoText={t('nestra.rules.bannerActivateRule.info', { rule: `${toText(amount)}${period}` })}
      linkText={t('nestra.rules.bannerActivateRule.link')}
      handleClickLink={open}
    />
  );
};

/** Proposes the rule that reaches a vault's goal in time. */
export const TipBannerRule = withMultiApp({ tvq: TipBannerRuleTvq, qx: TipBannerRuleQx });
