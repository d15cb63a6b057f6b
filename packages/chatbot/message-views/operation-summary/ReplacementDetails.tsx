import { Box, useThemeSpacing } from '@component-factory/base';
import { ComposableTypography, Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { useCodedText } from '#texts/useCodedText.ts';
import type { SummaryLook } from './SummaryLook.ts';

type ReplacementDetailsProps = SummaryLook['cancelCardInformationStyles'] & {
  /** Texts under the keys of their titles. */
  details?: Readonly<Record<string, string | null | undefined>>;
};

const TAGS = { b: { appearance: 'body-100-04' }, l: { appearance: 'body-100-02' } } as const;

/** The new card: who gets it, and where. */
export const ReplacementDetails = ({ details, ...look }: ReplacementDetailsProps) => {
  const { t } = useTranslation();
  const { s8, sN4 } = useThemeSpacing();
  const codedText = useCodedText();
  if (!details) return null;
  return (
    <Box styles={{ flexDirection: 'column', marginLeft: s8, marginRight: s8, marginBottom: sN4, ...look.containerStyles }}>
      {Object.entries(details).map(([key, detail]) => (
        <Box key={key} sx={{ mb: 's7' }} styles={{ flexDirection: 'column', gap: look.summaryDetailsContainerGap }}>
          {key === 'deliveryAddress' && !look.hideDeliverySection && (
            <Box sx={{ mb: 's7' }}>
              <Typography appearance="body-100-04">{t('chatbot.homePage.chatMessages.cancelCardInformation.send')}</Typography>
            </Box>
          )}
          <Typography appearance={look.summaryLabelAppearance} colorToken={look.summaryLabelColorToken}>
            {codedText(`chatbot.homePage.chatMessages.cancelCardInformation.${key}`)}
          </Typography>
          <ComposableTypography text={detail ?? ''} baseProps={{ appearance: look.summaryDetailsAppearance }} tags={TAGS} />
        </Box>
      ))}
    </Box>
  );
};
