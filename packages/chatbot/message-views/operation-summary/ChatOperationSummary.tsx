import { Box, useThemeSpacing } from '@component-factory/base';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useDesignSystemTheme } from '@vantor/core/screen-kit/brand';
import type { OperationSummary } from '#messages/index.ts';
import { MessageCard } from '../MessageCard.tsx';
import { OperationSummaryBody } from './OperationSummaryBody.tsx';
import type { SummaryLook } from './SummaryLook.ts';

interface ChatOperationSummaryProps {
  item: OperationSummary;
}

const ChatOperationSummaryTvq = ({ item }: ChatOperationSummaryProps) => {
  const { s6: borderRadius } = useThemeSpacing();
  const { color_01: neutral } = useDesignSystemTheme().colorPalette;
  const look: SummaryLook = {
    headerTitleApparence: 'microcopy-100-06',
    headerTitleColorToken: 'secondary-light',
    bankCardStyles: {
      containerStyles: { borderRadius, backgroundColor: neutral[70] },
      cardNameApparence: 'body-100-03',
      cardNumberApparence: 'body-75-02',
      cardNumberColorToken: 'secondary-light',
    },
    cancelCardInformationStyles: {
      summaryLabelAppearance: 'body-75-02',
      summaryLabelColorToken: 'secondary-light',
      summaryDetailsAppearance: 'body-100-03',
    },
    footerApperance: 'microcopy-100-01',
  };
  return (
    <MessageCard>
      <OperationSummaryBody item={item} {...look} />
    </MessageCard>
  );
};

const ChatOperationSummaryQx = ({ item }: ChatOperationSummaryProps) => {
  const { s1, s2, s4, s6 } = useThemeSpacing();
  const { color_01: neutral, color_10: tint } = useDesignSystemTheme().colorPalette;
  const look: SummaryLook = {
    headerTitleApparence: 'body-100-03',
    headerTitleColorToken: 'secondary-light',
    bankCardStyles: {
      containerStyles: {
        borderRadius: s2,
        backgroundColor: tint[50],
        paddingTop: 20,
        paddingBottom: 20,
        paddingLeft: s6,
        paddingRight: s6,
      },
      cardNameApparence: 'body-100-01',
      cardNumberApparence: 'microcopy-100-01',
      cardNumberColorToken: 'secondary-light',
    },
    cancelCardInformationStyles: {
      containerStyles: { marginLeft: s6, marginRight: s6, marginTop: s6 },
      summaryLabelAppearance: 'microcopy-75-03',
      summaryLabelColorToken: 'secondary-light',
      summaryDetailsAppearance: 'body-200-02',
      summaryDetailsContainerGap: s1,
      hideDeliverySection: true,
    },
    hideFooterDivider: true,
    footerApperance: 'microcopy-100-01',
    footerSx: { color: 'color_01.200' },
  };
  return (
    <Box sx={{ mb: 's6' }} styles={{ flexDirection: 'column', border: `1px solid ${neutral[70]}`, borderRadius: s4 }}>
      <OperationSummaryBody item={item} {...look} />
    </Box>
  );
};

/** Sums up what the customer is about to do with a card. */
export const ChatOperationSummary = withMultiApp({ tvq: ChatOperationSummaryTvq, qx: ChatOperationSummaryQx });
