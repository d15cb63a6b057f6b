import { Box } from '@component-factory/base';
import { DividerLine, Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { ShadowCard } from '@vantor/core/widgets/shadow-card';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { RecurringScheduleTransfer } from '#records/types.ts';
import { ActiveRuleItem } from './ActiveRuleItem.tsx';

interface ActiveRulesProps {
  rules: readonly RecurringScheduleTransfer[];
}

const CardRules = ({ numberOfRules, children }: { numberOfRules: number; children: ReactNode }) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's6', mb: 's7' }}>
      <ShadowCard>
        <Box styles={{ flexDirection: 'column', overflow: 'hidden' }} sx={{ bg: 'color_01.50', br: 'xxxSmall' }}>
          <Box styles={{ justifyContent: 'center' }} sx={{ pv: 's4' }}>
            <Typography appearance="microcopy-50-05" colorToken="secondary-light">
              {t(`nestra.rules.with.${numberOfRules === 1 ? 'activeRule' : 'activeRules'}`)}
            </Typography>
          </Box>
          <DividerLine />
          {children}
        </Box>
      </ShadowCard>
    </Box>
  );
};

const Items = ({ rules }: ActiveRulesProps) => rules.map((rule) => <ActiveRuleItem key={rule.ruleType} rule={rule} />);

const ActiveRulesTvq = ({ rules }: ActiveRulesProps) => (
  <CardRules numberOfRules={rules.length}>
    <Items rules={rules} />
  </CardRules>
);

const ActiveRulesQx = ({ rules }: ActiveRulesProps) => (
  <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's4', mt: 's6', gap: 's4' }}>
    <Typography accessibilityRole="header" appearance="subtitle-100-02" sx={{ mh: 's6' }}>
      {useTranslation().t('nestra.rules.rules')}
    </Typography>
    <Items rules={rules} />
  </Box>
);

/** The rules that fill a vault, with what can be done with each. */
export const ActiveRules = withMultiApp({ tvq: ActiveRulesTvq, qx: ActiveRulesQx });
