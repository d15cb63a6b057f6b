import { Box } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { TitleWithInfo } from '#components/info/TitleWithInfo.tsx';

interface AccountsTitleInfoProps {
  /** The customer opens the explanation. */
  onPress?: () => void;
}

const useLook = createLook({
  tvq: { baseAppearance: 'headline-75-01', boldAppearance: 'headline-75-02', explanation: 'DMM.accounts.tooltip.text' },
  qx: { baseAppearance: 'body-100-02', boldAppearance: 'body-100-02', explanation: 'DMM.accountsQx.tooltip.text' },
} as const);

const AccountsTitleInfoCore = ({ onPress, explanation, ...appearances }: AccountsTitleInfoProps & ReturnType<typeof useLook>) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ mh: 's7', mt: 's5', mb: 's8' }}>
      <TitleWithInfo
        {...appearances}
        text={t('DMM.accounts.title')}
        textWithLineBreak={t('DMM.accounts.titleWithLineBreak')}
        info={{ title: t('DMM.accounts.tooltip.title'), subTitle: t(explanation) }}
        onOpenInfo={onPress}
      />
    </Box>
  );
};

/** What the accounts pages ask, with an explanation of the choice. */
export const AccountsTitleInfo = (props: AccountsTitleInfoProps) => <AccountsTitleInfoCore {...props} {...useLook()} />;
