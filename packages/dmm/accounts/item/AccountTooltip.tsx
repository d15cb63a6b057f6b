import { Box, type IconForm, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography, IconButton, useActionLabels } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { Close } from '@component-factory/icons/solenne';
import { useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmAccountType } from '#enums/DmmAccountType.ts';
import { useAccountsEditingContext } from '../editing/AccountsEditingContext.tsx';

interface AccountTooltipProps {
  /** Of the card that it stands under. */
  dmmAccountType: DmmAccountType;
}

interface Look {
  closeIcon: IconForm;
  textAppearance: TypographyAppearance;
  boldAppearance: TypographyAppearance;
}

const useExplanation = (dmmAccountType: DmmAccountType) => {
  const { t } = useTranslation();
  const hasCreditCards = useAccountsEditingContext(({ areAnyCreditCardsSelected }) => areAnyCreditCardsSelected);
  const hasPrePaidCards = useAccountsEditingContext(({ areAnyPrePaidCardsSelected }) => areAnyPrePaidCardsSelected);
  if (hasCreditCards && hasPrePaidCards) return t('DMM.accounts.bothCardSelected');
  return t(dmmAccountType === DmmAccountType.CreditCard ? 'DMM.accounts.creditCardSelected' : 'DMM.accounts.prePaidCardSelected');
};

const AccountTooltipCore = ({ dmmAccountType, closeIcon, textAppearance, boldAppearance }: AccountTooltipProps & Look) => {
  const { borderRadius, colorPalette } = useDesignSystemTheme();
  const { close } = useActionLabels();
  const explanation = useExplanation(dmmAccountType);
  const [isClosed, setIsClosed] = useState(false);
  if (isClosed) return null;

  const color = colorPalette.color_01[400];
  const arrow = { ...ARROW, borderBottomColor: color };
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'flex-end' }} sx={{ mh: 's2', mt: 'sN4', mb: 's6' }}>
      <Box styles={arrow} />
      <Box styles={{ width: '100%', flexDirection: 'column', backgroundColor: color, borderRadius: borderRadius.xxxSmall }}>
        <Box styles={{ alignSelf: 'flex-end' }} sx={{ mt: 's5', mr: 's5' }}>
          <IconButton
            size="xSmall"
            appearance="tertiary-400"
            iconSource={closeIcon}
            accessibility={{ accessibilityLabel: close }}
            onPress={() => setIsClosed(true)}
          />
        </Box>
        <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's8', pb: 's8' }}>
          <ComposableTypography
            text={explanation}
            baseProps={{ appearance: textAppearance, colorsLevel: 'backDarkLinkDefault' }}
            tags={{ b: { appearance: boldAppearance, colorsLevel: 'backDarkLinkDefault' } }}
          />
        </Box>
      </Box>
    </Box>
  );
};

/** Points up at the row's box. */
const ARROW = {
  width: 0,
  height: 0,
  marginRight: 16,
  borderStyle: 'solid',
  borderLeftWidth: 8,
  borderRightWidth: 8,
  borderBottomWidth: 10,
  borderLeftColor: 'transparent',
  borderRightColor: 'transparent',
} as const;

const AccountTooltipTvq = (props: AccountTooltipProps) => (
  <AccountTooltipCore {...props} closeIcon={NavClose.Outline} textAppearance="body-75-01" boldAppearance="body-75-03" />
);
const AccountTooltipQx = (props: AccountTooltipProps) => (
  <AccountTooltipCore {...props} closeIcon={Close.Outline} textAppearance="body-100-01" boldAppearance="body-100-01" />
);

/** Explains which transactions of the chosen cards are analysed. */
export const AccountTooltip = withMultiApp({ tvq: AccountTooltipTvq, qx: AccountTooltipQx });
