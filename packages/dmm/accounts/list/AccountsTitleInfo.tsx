import { Box, type TypographyAppearance } from '@component-factory/base';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { TitleWithInfo } from '#components/info/TitleWithInfo.tsx';

interface AccountsTitleInfoProps {
  /** The customer opens the explanation. */
  onPress?: () => void;
}

interface Look {
  baseAppearance: TypographyAppearance;
  boldAppearance: TypographyAppearance;
  explanation: string;
}

const AccountsTitleInfoCore = ({ onPress, explanation, ...appearances }: AccountsTitleInfoProps & Look) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ mh: 's7', mt: 's5', mb: 's8' }}>
      <TitleWithInfo
        {...appearances}
        text={t('DMM.accounts.title')}
        textWithLineBreak={t('DMM.accounts.titleWithLineBreak')}
        info={{ title: t('DMM.accounts.tooltip.title'), subTitle: explanation }}
        onOpenInfo={onPress}
      />
    </Box>
  );
};

const AccountsTitleInfoTvq = (props: AccountsTitleInfoProps) => (
  <AccountsTitleInfoCore
    {...props}
    baseAppearance="headline-75-01"
    boldAppearance="headline-75-02"
    explanation={useTranslation().t('DMM.accounts.tooltip.text')}
  />
);
const AccountsTitleInfoQx = (props: AccountsTitleInfoProps) => (
  <AccountsTitleInfoCore
    {...props}
    baseAppearance="body-100-02"
    boldAppearance="body-100-02"
    explanation={useTranslation().t('DMM.accountsQx.tooltip.text')}
  />
);

/** What the accounts pages ask, with an explanation of the choice. */
export const AccountsTitleInfo = withMultiApp({ tvq: AccountsTitleInfoTvq, qx: AccountsTitleInfoQx });
