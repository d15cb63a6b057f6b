import type { StyleRecord, TypographyAppearance, TypographyColorToken } from '@component-factory/base';
import type { CardRecipientProps, TypographyProps } from '@component-factory/components';

/** A card's row always has an avatar; here it isn't seen. */
export const NO_AVATAR = { image: { size: 'pico', color: 'transparent', backgroundColor: 'transparent' } } as const;

/** What differs between the brands. */
export interface SummaryLook {
  headerTitleApparence: TypographyAppearance;
  headerTitleColorToken: TypographyColorToken;
  bankCardStyles: {
    containerStyles: Partial<CardRecipientProps>;
    cardNameApparence: TypographyAppearance;
    cardNumberApparence: TypographyAppearance;
    cardNumberColorToken: TypographyColorToken;
  };
  cancelCardInformationStyles: {
    containerStyles?: StyleRecord;
    summaryLabelAppearance: TypographyAppearance;
    summaryLabelColorToken: TypographyColorToken;
    summaryDetailsAppearance: TypographyAppearance;
    summaryDetailsContainerGap?: StyleRecord['gap'];
    hideDeliverySection?: boolean;
  };
  hideFooterDivider?: boolean;
  footerApperance: TypographyAppearance;
  footerSx?: TypographyProps['sx'];
}
