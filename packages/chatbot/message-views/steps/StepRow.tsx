import { Box, type PlainColor, type TypographyColorToken } from '@component-factory/base';
import { ComposableTypography, ComposedElement } from '@component-factory/components';
import type { StepByStepItem } from '#messages/index.ts';

interface StepRowProps {
  step: StepByStepItem;
  bulletBackgroundColor: PlainColor;
  bulletTextColorToken: TypographyColorToken;
}

const TEXT = { appearance: 'body-100-02' } as const;
const TAGS = { b: { appearance: 'body-100-04' } } as const;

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
      <ComposableTypography text={textHtml ?? text} baseProps={TEXT} tags={TAGS} />
    </Box>
  </Box>
);
