import { Box, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { keepTogether } from '#texts/keepTogether.ts';

/** The appearance of a text, and of its parts between "<b>" and "</b>". */
type Look = readonly [plain: TypographyAppearance, bold: TypographyAppearance];

const createText = (looks: { tvq: Look; qx: Look }) => {
  const useLook = createLook(looks);
  return ({ text }: { text: string }) => {
    const [plain, bold] = useLook();
    return <ComposableTypography text={keepTogether(text)} baseProps={{ appearance: plain }} tags={{ b: { appearance: bold } }} />;
  };
};

const HEADLINE: Look = ['headline-75-04', 'headline-75-02'];
const BODY: Look = ['body-100-02', 'body-100-04'];

export const EmergencyFundOnboardingTitle = createText({ tvq: HEADLINE, qx: ['headline-75-02', 'headline-75-02'] });
export const SpendingDefinitionTitle = createText({ tvq: HEADLINE, qx: ['subtitle-100-02', 'subtitle-100-02'] });
export const MultiplierDefinitionTitle = createText({ tvq: HEADLINE, qx: HEADLINE });
export const MultiplierDefinitionSubtitle = createText({ tvq: BODY, qx: ['subtitle-100-02', 'subtitle-100-02'] });
export const MonthlyExpensesText = createText({ tvq: BODY, qx: ['body-100-01', 'body-100-02'] });
export const IncreaseFundTitle = createText({ tvq: HEADLINE, qx: ['subtitle-200-01', 'subtitle-200-01'] });
export const IncreaseFundSubtitle = createText({ tvq: BODY, qx: ['subtitle-100-01', 'subtitle-100-06'] });

/** What a page asks, at its top. */
export const Question = ({ children }: { children: ReactNode }) => (
  <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pv: 's6', gap: 's6' }}>
    {children}
  </Box>
);

/** Stays at the bottom, with the way on. */
export const Footer = ({ children }: { children: ReactNode }) => <Box styles={{ flexGrow: 1, alignItems: 'flex-end' }}>{children}</Box>;
