import { Box, type BoxHandle, useScreenDimensions } from '@component-factory/base';
import { ComposableTypography, IconButton, Popper, useActionLabels } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import type { ExcludedFromAnalysisModels } from '#enums/ExcludedFromAnalysisModels.ts';

interface MultipleSelectionTooltipProps {
  /** The box that can't be ticked. */
  anchorRef: RefObject<BoxHandle | null>;
  /** Why the bank leaves the transaction out of the analysis. */
  tooltipType: ExcludedFromAnalysisModels;
  onPressClose: () => void;
}

const disclaimers = {
  TransferBetweenDmmAccounts: 'DMM.multipleSelection.disclaimerSameAccounts',
  CreditCardPayment: 'DMM.multipleSelection.disclaimerCreditPayment',
  PrePaidPayment: 'DMM.multipleSelection.disclaimerPrePaidCard',
  CashAdvance: 'DMM.multipleSelection.disclaimerCashAdvance',
  ExcludedByCustomer: undefined,
  Other: undefined,
} as const satisfies Record<ExcludedFromAnalysisModels, string | undefined>;

const ARROW = {
  width: 0,
  height: 0,
  borderStyle: 'solid',
  borderLeftWidth: 8,
  borderRightWidth: 8,
  borderBottomWidth: 10,
  borderLeftColor: 'transparent',
  borderRightColor: 'transparent',
} as const;
const MARGIN = 12;

const useLook = createLook({
  tvq: {
    descriptionBaseTypography: 'body-75-02',
    descriptionBoldTypography: 'body-75-04',
  },
  qx: {
    descriptionBaseTypography: 'body-100-01',
    descriptionBoldTypography: 'body-100-04',
  },
} as const);

/** Tells why a transaction can't be selected. */
export const MultipleSelectionTooltip = ({ anchorRef, tooltipType, onPressClose }: MultipleSelectionTooltipProps) => {
  const look = useLook();
  const { t } = useTranslation();
  const { close } = useActionLabels();
  const { colorPalette, borderRadius } = useDesignSystemTheme();
  const { width } = useScreenDimensions();
  const disclaimer = disclaimers[tooltipType];
  if (!disclaimer) return null;
  const backgroundColor = colorPalette.color_01[400];
  return (
    <Popper
      visible
      allowedAutoPlacements
      anchorRef={anchorRef}
      placement="bottom"
      arrow={{ content: <Box styles={{ ...ARROW, borderBottomColor: backgroundColor }} />, arrowOffset: 10 }}
      onCloseRequest={onPressClose}
    >
      <Box styles={{ flexDirection: 'column', width: width - 2 * MARGIN, backgroundColor, borderRadius: borderRadius.xxxSmall }}>
        <Box sx={{ mt: 's5', mr: 's5' }} styles={{ alignSelf: 'flex-end' }}>
          <IconButton
            size="xxSmall"
            appearance="tertiary-400"
            iconSource={NavClose.Outline}
            accessibility={{ accessibilityLabel: close }}
            onPress={onPressClose}
          />
        </Box>
        <Box sx={{ ph: 's8', pb: 's7' }} styles={{ flexDirection: 'column' }} accessibility={{ accessibilityRole: 'alert' }}>
          <ComposableTypography
            text={t(disclaimer)}
            baseProps={{ appearance: look.descriptionBaseTypography, colorToken: 'primary-dark' }}
            tags={{ b: { appearance: look.descriptionBoldTypography, colorToken: 'primary-dark' } }}
          />
        </Box>
      </Box>
    </Popper>
  );
};
