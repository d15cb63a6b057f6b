import { Box, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { type AddRulesProps, NUMBER_TOTAL_RULES } from './types.ts';

interface TitleRulesProps {
  text: string;
  textAppearance: TypographyAppearance;
}

export const TitleRules = ({ text, textAppearance }: TitleRulesProps) => (
  <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7' }}>
    <Typography appearance={textAppearance} accessibilityRole="header">
      {text}
    </Typography>
  </Box>
);

const DescriptionAddRulesTvq = ({ rules: { length } }: AddRulesProps) => {
  const { t } = useTranslation();
  const subtitle = length < NUMBER_TOTAL_RULES ? 'with.subtitle' : 'with.subtitleAddedAllRules';
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's4' }}>
      <TitleRules text={t(`nestra.rules.${length ? 'with' : 'without'}.title`)} textAppearance="headline-75-02" />
      <Typography appearance="body-100-02" sx={{ mh: 's7' }}>
        {t(`nestra.rules.${length ? subtitle : 'without.subtitle'}`)}
      </Typography>
    </Box>
  );
};

const DescriptionAddRulesQx = () => <TitleRules text={useTranslation().t('nestra.rules.title')} textAppearance="subtitle-200-01" />;

/** Says what rules are good for. */
export const DescriptionAddRules = withMultiApp<AddRulesProps>({ tvq: DescriptionAddRulesTvq, qx: DescriptionAddRulesQx });
