import { Box, type PlainColor, type TypographyColorToken } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { HtmlToTypography } from '#bubbles/HtmlToTypography.tsx';
import type { StepByStepItem } from '#messages/index.ts';

interface StepRowProps {
  step: StepByStepItem;
  bulletBackgroundColor: PlainColor;
  bulletTextColorToken: TypographyColorToken;
}

/** A numbered step. */
export const StepRow = ({ step: { order, text, textHtml }, bulletBackgroundColor, bulletTextColorToken }: StepRowProps) => (
  <Box sx={{ pt: 's7', pb: 's7' }}>
    <ComposedElement
      size="small"
      containerShape="round"
      text={{ content: String(order), props: { colorToken: bulletTextColorToken } }}
      container={{ styles: { backgroundColor: bulletBackgroundColor } }}
    />
    <Box sx={{ pt: 's2', pl: 's6', pr: 's7' }} styles={{ flex: 1, flexDirection: 'column' }}>
      <HtmlToTypography html={textHtml} text={text} />
    </Box>
  </Box>
);
