import { Box } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { Rules } from '@component-factory/icons/aurelle';
import { useTranslation } from 'react-i18next';
import { ActiveRules } from '#rules/active/ActiveRules.tsx';
import { TitleRules } from './DescriptionAddRules.tsx';
import { RuleOptionsList } from './RuleOptionsList.tsx';
import { type AddRulesProps, NUMBER_TOTAL_RULES } from './types.ts';

const AllRulesAdded = () => (
  <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ ph: 's8', pv: 's7', gap: 's6' }}>
    <ComposedElement size="large" icon={{ source: Rules.Fill }} fill="color_01.90" />
    <Typography appearance="subtitle-100-03" colorToken="interaction-03-100" textAlign="center">
      {useTranslation().t('nestra.rules.with.allRulesAdded')}
    </Typography>
  </Box>
);

/** The first brand shows the vault's rules, and offers the others. */
export const ContentAddRulesTvq = ({ rules }: AddRulesProps) => {
  const { t } = useTranslation();
  return (
    <>
      {rules.length > 0 && <ActiveRules rules={rules} />}
      {rules.length < NUMBER_TOTAL_RULES ? (
        <>
          <TitleRules text={t(`nestra.rules.${rules.length ? 'titleAddRule' : 'titleAddRules'}`)} textAppearance="headline-75-02" />
          <RuleOptionsList rules={rules} />
        </>
      ) : (
        <AllRulesAdded />
      )}
    </>
  );
};
